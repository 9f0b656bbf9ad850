/*
 * Builds the Public navigator around nested ones for information pages and promotions. Layouts are
 * set where they are shared: the promotions have one screenLayout for both screens, while
 * information and regulations need different scroll settings and so bring their own. Where many
 * pages share one screen, getId tells them apart by a link parameter. The nested stacks must be
 * defined before PublicStack, which takes them as values.
 */
import type { ReactNode } from 'react';
import { DASHBOARD_ROUTES, PUBLIC_ROUTES } from '@/app/routes';
import { ChatScreen } from '@/chat';
import { Layout } from '@/layouts';
import {
  EmailVerificationScreen,
  InformationLayout,
  InformationScreen,
  PromotionScreen,
  PromotionsScreen,
  RegulationsScreen,
} from '@/public';
import { GridoraScreen } from '@/web-apps';
import { lazyScreen } from '../lazyScreen';
import { createStack } from '../navigators';
import { stackScreenOptions } from '../screenOptions';

const { CHAT, EMAIL_VERIFICATION, PROMOTIONS, REGULATIONS } = PUBLIC_ROUTES;
const { GRIDORA } = DASHBOARD_ROUTES;

/**
 * For the layouts set on single screens; the screenLayout callback below gets its types from
 * createStack.
 */
interface LayoutProps {
  children: ReactNode;
}

/**
 * /information/rules matches the path and /information/rules/a/b the alias; both give page
 * 'rules'.
 */
const InformationStack = createStack({
  id: 'Information',
  screenOptions: stackScreenOptions,
  screens: {
    information: {
      screen: lazyScreen(() => InformationScreen),
      linking: { path: '/information/:page', alias: ['/information/:page/*'] },
      // Each page gets a screen of its own, so that going back from a linked page leads to the page
      // before.
      getId: ({ params }: { params?: { page?: string } }) => params?.page,
      layout: ({ children }: LayoutProps) => (
        <InformationLayout withScrollView={false}>{children}</InformationLayout>
      ),
    },
    [REGULATIONS.id]: {
      screen: lazyScreen(() => RegulationsScreen),
      linking: REGULATIONS.path,
      // Unlike the information pages, the regulations leave the scrolling to the layout.
      layout: ({ children }: LayoutProps) => (
        <InformationLayout withScrollView>{children}</InformationLayout>
      ),
    },
  },
});

const PromotionsStack = createStack({
  id: 'Promotions',
  screenOptions: stackScreenOptions,
  // Rendered for each screen of this stack, so list and promotion share the title but not one
  // mounted Layout.
  screenLayout: ({ children }) => (
    <Layout headerTitle={PROMOTIONS.name} withScrollView={false}>
      {children}
    </Layout>
  ),
  screens: {
    promotions_screen: { screen: lazyScreen(() => PromotionsScreen), linking: PROMOTIONS.path },
    promotion_screen: {
      screen: lazyScreen(() => PromotionScreen),
      linking: `${PROMOTIONS.path}/:promotionId`,
      // Promotions 7 and 8 count as two screens, so opening 8 from 7 adds to the stack instead of
      // changing the parameters of 7. Without params the id is undefined.
      getId: ({ params }: { params?: { promotionId?: string } }) => params?.promotionId,
    },
  },
});

export const PublicStack = createStack({
  id: 'Public',
  screenOptions: stackScreenOptions,
  screens: {
    [CHAT.id]: { screen: lazyScreen(() => ChatScreen), linking: CHAT.path },
    informations: InformationStack,
    [EMAIL_VERIFICATION.id]: {
      screen: lazyScreen(() => EmailVerificationScreen),
      linking: EMAIL_VERIFICATION.path,
      layout: ({ children }: LayoutProps) => <Layout withScrollView={false}>{children}</Layout>,
    },
    [PROMOTIONS.id]: PromotionsStack,
    [GRIDORA.id]: {
      screen: lazyScreen(() => GridoraScreen),
      linking: GRIDORA.path,
      layout: ({ children }: LayoutProps) => (
        <Layout headerTitle={GRIDORA.name} withScrollView={false}>
          {children}
        </Layout>
      ),
    },
  },
});
