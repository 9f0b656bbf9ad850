/*
 * Builds the User navigator for the profile and the account pages, with nested navigators for
 * messages, deposits, settings and account settings. Two helpers turn a screen getter, a path and
 * an optional title into an entry: staticScreen puts the screen in StaticLayout, scrollScreen in
 * ScrollLayout with a KycPanel. Choosing the helper is thus choosing the layout. The stacks are
 * built from the innermost out, since each nested one is a value in the map around it.
 */
import type { ComponentType, ReactNode } from 'react';
import {
  ConsentsScreen,
  DocumentsScreen,
  KycPanel,
  ProfileScreen,
  SettingsScreen,
  TransactionHistoryScreen,
  UserDataScreen,
} from '@/account';
import {
  ACCOUNT_SETTINGS_ROUTES,
  PROFILE_ROUTES,
  SETTINGS_ROUTES,
  USER_ROUTES,
} from '@/app/routes';
import { BonusesScreen } from '@/bonuses';
import { ScrollLayout, StaticLayout } from '@/layouts';
import {
  AccountSettingsScreen,
  CloseAccountScreen,
  LimitsScreen,
  SelfExclusionScreen,
  TimeoutScreen,
} from '@/limits';
import { MessageScreen, MessagesScreen } from '@/messages';
import { DepositScreen, ExternalProviderScreen, WithdrawScreen } from '@/payments';
import { lazyScreen } from '../lazyScreen';
import { createStack } from '../navigators';
import { stackScreenOptions } from '../screenOptions';

const { PROFILE } = USER_ROUTES;
const {
  BONUSES,
  DEPOSIT,
  DOCUMENTS,
  MESSAGES,
  SETTINGS,
  TRANSACTION_HISTORY,
  USER_DATA,
  WITHDRAW,
} = PROFILE_ROUTES;
const { ACCOUNT_SETTINGS, CONSENTS, LIMITS } = SETTINGS_ROUTES;
const { CLOSE_ACCOUNT, SELF_EXCLUSION, TIMEOUT } = ACCOUNT_SETTINGS_ROUTES;

/**
 * Screens are passed as getters and not as components, so that reading the import is left to
 * lazyScreen.
 */
type GetScreen = () => ComponentType;

/**
 * Each layout lets only customers in. They stand around the screens and not around the stack:
 * sign-in must return to the very screen asked for.
 */
const staticScreen = (getScreen: GetScreen, path: string, headerTitle?: string) => ({
  screen: lazyScreen(getScreen),
  linking: path,
  // Set on the entry, so each screen has a StaticLayout of its own. For an entry without a title,
  // headerTitle is undefined and the layout decides what to show.
  layout: ({ children }: { children: ReactNode }) => (
    <StaticLayout headerTitle={headerTitle}>{children}</StaticLayout>
  ),
});

const scrollScreen = (getScreen: GetScreen, path: string, headerTitle?: string) => ({
  screen: lazyScreen(getScreen),
  linking: path,
  // Differs from staticScreen in the panel too: a KycPanel goes with each page entered this way,
  // from the profile to the limits.
  layout: ({ children }: { children: ReactNode }) => (
    <ScrollLayout headerTitle={headerTitle} panel={<KycPanel />}>
      {children}
    </ScrollLayout>
  ),
});

/**
 * The list shares its id with the stack: within UserStack MESSAGES.id is this navigator, within
 * this navigator it is the list.
 */
const MessagesStack = createStack({
  id: 'Messages',
  screenOptions: stackScreenOptions,
  screens: {
    [MESSAGES.id]: staticScreen(() => MessagesScreen, MESSAGES.path),
    message: staticScreen(() => MessageScreen, `${MESSAGES.path}/:taskId`),
  },
});

/**
 * Both screens show the deposit's name as their title. The segment after DEPOSIT.path arrives as
 * page.
 */
const DepositStack = createStack({
  id: 'Deposit',
  screenOptions: stackScreenOptions,
  screens: {
    home: staticScreen(() => DepositScreen, DEPOSIT.path, DEPOSIT.name),
    externalProvider: staticScreen(
      () => ExternalProviderScreen,
      `${DEPOSIT.path}/:page`,
      DEPOSIT.name,
    ),
  },
});

/**
 * Without an initialRouteName React Navigation starts at the first key, so the account settings
 * must stay above the pages beside them.
 */
const AccountSettingsStack = createStack({
  id: 'AccountSettings',
  screenOptions: stackScreenOptions,
  screens: {
    [ACCOUNT_SETTINGS.id]: scrollScreen(() => AccountSettingsScreen, ACCOUNT_SETTINGS.path),
    [TIMEOUT.id]: scrollScreen(() => TimeoutScreen, TIMEOUT.path),
    [SELF_EXCLUSION.id]: scrollScreen(() => SelfExclusionScreen, SELF_EXCLUSION.path),
    [CLOSE_ACCOUNT.id]: scrollScreen(() => CloseAccountScreen, CLOSE_ACCOUNT.path),
  },
});

/**
 * SETTINGS.id is taken by this stack within UserStack, so the page at SETTINGS.path is called
 * settingshome.
 */
const SettingsStack = createStack({
  id: 'Settings',
  screenOptions: stackScreenOptions,
  screens: {
    settingshome: scrollScreen(() => SettingsScreen, SETTINGS.path, SETTINGS.name),
    [CONSENTS.id]: scrollScreen(() => ConsentsScreen, CONSENTS.path),
    [LIMITS.id]: scrollScreen(() => LimitsScreen, LIMITS.path),
    [ACCOUNT_SETTINGS.id]: AccountSettingsStack,
  },
});

/**
 * The profile stands first, and so the stack starts there. Transactions, withdrawal and bonuses go
 * through staticScreen and thus get no KycPanel from here.
 */
export const UserStack = createStack({
  id: 'User',
  screenOptions: stackScreenOptions,
  screens: {
    [PROFILE.id]: scrollScreen(() => ProfileScreen, PROFILE.path, PROFILE.name),
    [MESSAGES.id]: MessagesStack,
    [USER_DATA.id]: scrollScreen(() => UserDataScreen, USER_DATA.path),
    [DOCUMENTS.id]: scrollScreen(() => DocumentsScreen, DOCUMENTS.path),
    [TRANSACTION_HISTORY.id]: staticScreen(
      () => TransactionHistoryScreen,
      TRANSACTION_HISTORY.path,
    ),
    [WITHDRAW.id]: staticScreen(() => WithdrawScreen, WITHDRAW.path),
    [DEPOSIT.id]: DepositStack,
    [BONUSES.id]: staticScreen(() => BonusesScreen, BONUSES.path),
    [SETTINGS.id]: SettingsStack,
  },
});
