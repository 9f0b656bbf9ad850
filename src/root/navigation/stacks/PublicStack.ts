/*
 * Builds the Public navigator around two nested ones, for information pages and for promotions.
 * The nested ones come first, since PublicStack takes them as values in its screen map. No
 * initialRouteName is set, so the order of the keys counts: React Navigation starts at the first
 * screen.
 */
import { DASHBOARD_ROUTES, PUBLIC_ROUTES } from '@/app/routes';
import { createStack } from '../navigators';
import { stackScreenOptions } from '../screenOptions';
import * as unbuilt from '../unbuiltScreens';

const { CHAT, EMAIL_VERIFICATION, PROMOTIONS, REGULATIONS } = PUBLIC_ROUTES;
const { GRIDORA } = DASHBOARD_ROUTES;

/**
 * The asterisk matches whatever follows /information/, so deeper pages need no entries of their
 * own.
 */
const InformationStack = createStack({
  id: 'Information',
  screenOptions: stackScreenOptions,
  screens: {
    information: { screen: unbuilt.InformationScreen, linking: '/information/*' },
    [REGULATIONS.id]: { screen: unbuilt.RegulationsScreen, linking: REGULATIONS.path },
  },
});

/**
 * The segment after the list's path becomes promotionId: PROMOTIONS.path/7 gives '7', a string.
 */
const PromotionsStack = createStack({
  id: 'Promotions',
  screenOptions: stackScreenOptions,
  screens: {
    promotions_screen: { screen: unbuilt.PromotionsScreen, linking: PROMOTIONS.path },
    promotion_screen: {
      screen: unbuilt.PromotionScreen,
      linking: `${PROMOTIONS.path}/:promotionId`,
    },
  },
});

export const PublicStack = createStack({
  id: 'Public',
  screenOptions: stackScreenOptions,
  screens: {
    [CHAT.id]: { screen: unbuilt.ChatScreen, linking: CHAT.path },
    informations: InformationStack,
    [EMAIL_VERIFICATION.id]: {
      screen: unbuilt.EmailVerificationScreen,
      linking: EMAIL_VERIFICATION.path,
    },
    [PROMOTIONS.id]: PromotionsStack,
    [GRIDORA.id]: { screen: unbuilt.GridoraScreen, linking: GRIDORA.path },
  },
});
