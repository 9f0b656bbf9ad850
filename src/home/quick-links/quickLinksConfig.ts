/*
 * Describes the quick links as plain data: what each shows, where and under which flags it is
 * offered, and what it opens. The list is built once, when the module loads, so the choice between
 * the mobile and the web flag of virtual sports is made then, while the flags themselves are only
 * named here and looked up later. Five entries carry neither platform nor flags, so no condition
 * of their own can remove them. Moving an entry changes its rank, and with it which links still
 * fit in the grid.
 */
import { FEATURES, type FeatureKey } from '@/app/flags';
import type { Language } from '@/app/i18n';
import {
  DASHBOARD_ROUTES,
  MARGIN_ZERO_ROUTE,
  type NavigationTarget,
  PUBLIC_ROUTES,
} from '@/app/routes';
import { isMobile } from '@/kit/runMode';
import {
  type IconComponent,
  LiveChat,
  MarginZero,
  Navigation,
  QuickLinkBadgeEn,
  QuickLinkBadgePl,
} from '@/ui/icons';
import { SPORT_IDS } from '@/vocabulary';

/**
 * The platforms an entry can be limited to. 'mobile' and 'web' are the broad values, and the
 * longer ones narrow them down.
 */
export type QuickLinkPlatform =
  | 'all'
  | 'mobile'
  | 'native_mobile'
  | 'web'
  | 'web_desktop'
  | 'web_mobile';

/**
 * `destination` tells the kinds apart: once it is checked, TypeScript allows `target` for a screen
 * and `sportId` for a sport page. The support page carries no data. A new kind also has to be
 * handled where actions are turned into press handlers.
 */
export type QuickLinkAction =
  | { destination: 'screen'; target: NavigationTarget }
  /** A sport's address is the sport tree's to give. */
  | { destination: 'sport-page'; sportId: string }
  | { destination: 'support-page' };

/**
 * Only the id, label, icon and action are required. An entry with both `platform` and `flags` has
 * to meet both: the chat tile, for instance, needs a mobile platform and its feature switched on.
 */
export interface QuickLinkEntry {
  /**
   * Must be unique in the list, as it becomes part of the tile's test id: 'chat' gives
   * "quick-link-chat".
   */
  id: string;
  /** The key of its text. */
  label: string;
  /** A text names a sport's icon on the content server. */
  icon: string | IconComponent;
  /** Everywhere when absent. */
  platform?: QuickLinkPlatform;
  /** All of them must be on. */
  flags?: FeatureKey[];
  /**
   * Held as data and not as a function, because opening a link takes hooks that can run only
   * inside a component.
   */
  action: QuickLinkAction;
}

/**
 * Some entries call a route's `navigate` and others pass it as it stands; the parameter's type
 * decides which form fits a route. The declared return type keeps 'screen' a literal, where
 * inference would widen it to string.
 */
const screen = (target: NavigationTarget): QuickLinkAction => ({ destination: 'screen', target });
/**
 * Takes the sport's id and not an address, so the entry stays valid if the sport tree changes. The
 * icon is named separately in the entry and has to be kept in step with the id by hand.
 */
const sport = (sportId: string): QuickLinkAction => ({ destination: 'sport-page', sportId });

/** @public For a tile that is to be marked as new. None is at present. */
export const QUICK_LINKS_BADGE_MAP: Record<Language, IconComponent> = {
  pl: QuickLinkBadgePl,
  en: QuickLinkBadgeEn,
};

/** In order of rank: the grid shows the first six that are offered. */
export const QUICK_LINKS_CONFIG: readonly QuickLinkEntry[] = [
  {
    id: 'ekstraklasa',
    label: 'sb_sports:quickLinks.ekstraklasa',
    icon: 'soccer',
    action: screen(DASHBOARD_ROUTES.GAMES.navigate('pilka_nozna', 'polska', 'ekstraklasa')),
  },
  {
    id: 'fantasy',
    label: 'sb_sports:quickLinks.fantasy',
    icon: Navigation.Fantasy.Active,
    flags: [FEATURES.FANTASY_ENABLED],
    action: screen(DASHBOARD_ROUTES.FANTASY.navigate),
  },
  {
    id: 'gridora',
    label: 'sb_sports:quickLinks.gridora',
    icon: Navigation.Gridora.Active,
    flags: [FEATURES.GRIDORA_ENABLED],
    action: screen(DASHBOARD_ROUTES.GRIDORA.navigate),
  },
  {
    id: 'chat',
    label: 'sb_sports:quickLinks.chat',
    icon: Navigation.Chat.Active,
    platform: 'mobile',
    flags: [FEATURES.WATCHERS_ENABLED],
    action: screen(PUBLIC_ROUTES.CHAT.navigate()),
  },
  {
    id: 'promotions',
    label: 'sb_sports:quickLinks.promotions',
    icon: Navigation.Offer.Active,
    action: screen(PUBLIC_ROUTES.PROMOTIONS.navigate()),
  },
  {
    id: 'virtual-sports',
    label: 'sb_sports:quickLinks.virtualSports',
    icon: Navigation.VirtualSports.Active,
    flags: [
      isMobile ? FEATURES.VIRTUAL_SPORTS_MOBILE_ENABLED : FEATURES.VIRTUAL_SPORTS_WEB_ENABLED,
    ],
    action: screen(DASHBOARD_ROUTES.VIRTUAL_SPORTS.navigate()),
  },
  {
    id: 'support-page',
    label: 'sb_sports:quickLinks.support',
    icon: LiveChat,
    platform: 'native_mobile',
    action: { destination: 'support-page' },
  },
  {
    id: 'margin-zero-page',
    label: 'sb_sports:quickLinks.topOdds',
    icon: MarginZero,
    flags: [FEATURES.TOPODDS_ENABLED, FEATURES.TOPODDS_MARGINZERO],
    action: screen(MARGIN_ZERO_ROUTE.MARGIN_ZERO.navigate()),
  },
  {
    id: 'card-games-page',
    label: 'sb_sports:quickLinks.cards',
    icon: Navigation.CardGames.Active,
    platform: 'web_desktop',
    flags: [FEATURES.BET_CORE_ENABLED],
    action: screen(DASHBOARD_ROUTES.CARD_GAMES.navigate),
  },
  {
    id: 'banner-soccer',
    label: 'sb_sports:quickLinks.soccer',
    icon: 'soccer',
    action: sport(SPORT_IDS.SOCCER),
  },
  {
    id: 'banner-tennis',
    label: 'sb_sports:quickLinks.tennis',
    icon: 'tennis',
    action: sport(SPORT_IDS.TENNIS),
  },
  {
    id: 'banner-volleyball',
    label: 'sb_sports:quickLinks.volleyball',
    icon: 'volleyball',
    action: sport(SPORT_IDS.VOLLEYBALL),
  },
  {
    id: 'banner-basketball',
    label: 'sb_sports:quickLinks.basketball',
    icon: 'basketball',
    platform: 'mobile',
    action: sport(SPORT_IDS.BASKETBALL),
  },
  {
    id: 'banner-ice-hockey',
    label: 'sb_sports:quickLinks.iceHockey',
    icon: 'ice-hockey',
    platform: 'mobile',
    action: sport(SPORT_IDS.ICE_HOCKEY),
  },
];
