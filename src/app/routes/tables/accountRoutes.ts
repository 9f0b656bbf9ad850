/*
 * Holds the route entries for the customer's own area: bets, profile pages, settings and account
 * settings. Entries with a fixed destination come from `plainRoute`; the others carry a target or
 * function of their own. The split into tables matters, since the drawer menu lists whatever the
 * profile table contains.
 */
import { idPiece, joinPath, tabPath } from '../pathPieces';
import { ACCOUNT_SETTINGS_PATHS, PATHS, PROFILE_PATHS, SETTINGS_PATHS } from '../paths';
import { MAIN_SCREENS, MY_BETS_SCREENS } from '../screenNames';
import { plainRoute } from './plainRoute';

export const USER_ROUTES = {
  MY_BETS: {
    id: MAIN_SCREENS.MY_BETS,
    name: 'vm_core:core.navigation.my-bets',
    path: PATHS.MY_BETS,
    // The mobile path stops at the tab. The list screen is named in `params` instead, with `tab`
    // one level deeper as that screen's own parameter.
    navigate: (tab?: string) => ({
      path: { desktop: PATHS.MY_BETS, mobile: tabPath(MAIN_SCREENS.MY_BETS) },
      params: { screen: MY_BETS_SCREENS.LIST, params: { tab }, pop: true },
    }),
  },
  PROFILE: plainRoute('profile', 'vm_core:core.navigation.my-account', PATHS.PROFILE),
} as const;

/**
 * The drawer spreads this table with `Object.values`, so the order of the keys is the order of its
 * menu, and an entry added here shows up there too.
 */
export const PROFILE_ROUTES = {
  BONUSES: plainRoute('bonuses', 'vm_core:core.navigation.bonuses', PROFILE_PATHS.BONUSES),
  MESSAGES: {
    id: 'messages',
    name: 'vm_core:core.navigation.messages',
    path: PROFILE_PATHS.MESSAGES,
    // The number becomes text before the check for an empty piece, so the id 0 is kept as
    // '/profile/messages/0'. Without an id the piece is dropped and the path is the message list.
    navigate: (messageId?: string | number) => ({
      path: joinPath(PROFILE_PATHS.MESSAGES, idPiece(messageId?.toString())),
    }),
  },
  USER_DATA: plainRoute('user-data', 'vm_core:core.navigation.user-data', PROFILE_PATHS.USER_DATA),
  DOCUMENTS: plainRoute('documents', 'vm_core:core.navigation.documents', PROFILE_PATHS.DOCUMENTS),
  DEPOSIT: {
    id: 'deposit',
    name: 'vm_core:core.navigation.deposit',
    path: PROFILE_PATHS.DEPOSIT,
    navigate: { path: PROFILE_PATHS.DEPOSIT, replace: true },
  },
  WITHDRAW: plainRoute('withdraw', 'vm_core:core.navigation.withdraw', PROFILE_PATHS.WITHDRAW),
  TRANSACTION_HISTORY: plainRoute(
    'transaction-history',
    'vm_core:core.navigation.transaction-history',
    PROFILE_PATHS.TRANSACTION_HISTORY,
  ),
  SETTINGS: plainRoute('settings', 'vm_core:core.navigation.settings', PROFILE_PATHS.SETTINGS),
} as const;

/**
 * Kept out of PROFILE_ROUTES, so the drawer does not list these pages.
 */
export const SETTINGS_ROUTES = {
  CONSENTS: plainRoute('consents', 'vm_core:core.navigation.consents', SETTINGS_PATHS.CONSENTS),
  LIMITS: plainRoute('limits', 'vm_core:core.navigation.limits', SETTINGS_PATHS.LIMITS),
  ACCOUNT_SETTINGS: plainRoute(
    'account-settings',
    'vm_core:core.navigation.account-settings',
    SETTINGS_PATHS.ACCOUNT_SETTINGS,
  ),
} as const;

export const ACCOUNT_SETTINGS_ROUTES = {
  TIMEOUT: plainRoute('timeout', 'vm_core:core.navigation.timeout', ACCOUNT_SETTINGS_PATHS.TIMEOUT),
  SELF_EXCLUSION: plainRoute(
    'self-exclusion',
    'vm_core:core.navigation.self-exclusion',
    ACCOUNT_SETTINGS_PATHS.SELF_EXCLUSION,
  ),
  CLOSE_ACCOUNT: plainRoute(
    'close-account',
    'vm_core:core.navigation.close-account',
    ACCOUNT_SETTINGS_PATHS.CLOSE_ACCOUNT,
  ),
} as const;
