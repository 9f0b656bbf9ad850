/*
 * Builds the User navigator for the profile and the account pages, with nested navigators for
 * messages, deposits and settings, the last holding one more for account settings. Screens are
 * entered through accountScreen, which pairs a protected component with its path, so a new page
 * gets its guard by going through it. The stacks are built from the innermost out, since each
 * nested one is a value in the map around it.
 */
import type { ComponentType } from 'react';
import { ProfileScreen } from '@/account';
import {
  ACCOUNT_SETTINGS_ROUTES,
  PROFILE_ROUTES,
  SETTINGS_ROUTES,
  USER_ROUTES,
} from '@/app/routes';
import { withProtectedRoute } from '@/session';
import { lazyScreen } from '../lazyScreen';
import { createStack } from '../navigators';
import { stackScreenOptions } from '../screenOptions';
import * as unbuilt from '../unbuiltScreens';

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

/** Each screen is protected, not the stack: sign-in must return to the very screen asked for. */
const accountScreen = (screen: ComponentType, path: string) => ({
  screen: withProtectedRoute(screen),
  linking: path,
});

/**
 * MESSAGES.id names both this stack within UserStack and the list within this stack, so the full
 * way to the list holds the name twice.
 */
const MessagesStack = createStack({
  id: 'Messages',
  screenOptions: stackScreenOptions,
  screens: {
    [MESSAGES.id]: accountScreen(unbuilt.MessagesScreen, MESSAGES.path),
    message: accountScreen(unbuilt.MessageScreen, `${MESSAGES.path}/:taskId`),
  },
});

/**
 * The first screen is called home, so DEPOSIT.id stands for the stack alone. The segment after
 * DEPOSIT.path arrives as uri.
 */
const DepositStack = createStack({
  id: 'Deposit',
  screenOptions: stackScreenOptions,
  screens: {
    home: accountScreen(unbuilt.DepositScreen, DEPOSIT.path),
    externalProvider: accountScreen(unbuilt.ExternalProviderScreen, `${DEPOSIT.path}/:uri`),
  },
});

/**
 * As with the messages, ACCOUNT_SETTINGS.id names the stack within SettingsStack and also its
 * first screen.
 */
const AccountSettingsStack = createStack({
  id: 'AccountSettings',
  screenOptions: stackScreenOptions,
  screens: {
    [ACCOUNT_SETTINGS.id]: accountScreen(unbuilt.AccountSettingsScreen, ACCOUNT_SETTINGS.path),
    [TIMEOUT.id]: accountScreen(unbuilt.TimeoutScreen, TIMEOUT.path),
    [SELF_EXCLUSION.id]: accountScreen(unbuilt.SelfExclusionScreen, SELF_EXCLUSION.path),
    [CLOSE_ACCOUNT.id]: accountScreen(unbuilt.CloseAccountScreen, CLOSE_ACCOUNT.path),
  },
});

/**
 * The page at SETTINGS.path is called settingshome, since SETTINGS.id names the whole stack within
 * UserStack.
 */
const SettingsStack = createStack({
  id: 'Settings',
  screenOptions: stackScreenOptions,
  screens: {
    settingshome: accountScreen(unbuilt.SettingsScreen, SETTINGS.path),
    [CONSENTS.id]: accountScreen(unbuilt.ConsentsScreen, CONSENTS.path),
    [LIMITS.id]: accountScreen(unbuilt.LimitsScreen, LIMITS.path),
    [ACCOUNT_SETTINGS.id]: AccountSettingsStack,
  },
});

/**
 * The profile is listed first and no initialRouteName is set, so React Navigation starts there; a
 * screen moved above it would become the start.
 */
export const UserStack = createStack({
  id: 'User',
  screenOptions: stackScreenOptions,
  screens: {
    [PROFILE.id]: accountScreen(
      lazyScreen(() => ProfileScreen),
      PROFILE.path,
    ),
    [MESSAGES.id]: MessagesStack,
    [USER_DATA.id]: accountScreen(unbuilt.UserDataScreen, USER_DATA.path),
    [DOCUMENTS.id]: accountScreen(unbuilt.DocumentsScreen, DOCUMENTS.path),
    [TRANSACTION_HISTORY.id]: accountScreen(
      unbuilt.TransactionHistoryScreen,
      TRANSACTION_HISTORY.path,
    ),
    [WITHDRAW.id]: accountScreen(unbuilt.WithdrawScreen, WITHDRAW.path),
    [DEPOSIT.id]: DepositStack,
    [BONUSES.id]: accountScreen(unbuilt.BonusesScreen, BONUSES.path),
    [SETTINGS.id]: SettingsStack,
  },
});
