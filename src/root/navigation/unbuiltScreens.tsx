// Every screen that has its name and its link but is not built yet. Whoever builds one deletes its
// line here and lets the stack import the real screen.
import { comingSoon, comingSoonInLayout } from './comingSoon';

// registration
export const RegistrationScreen = comingSoon('vm_core:core.navigation.registration');

// account
export const UserDataScreen = comingSoonInLayout('vm_core:core.navigation.user-data');
export const DocumentsScreen = comingSoonInLayout('vm_core:core.navigation.documents');
export const TransactionHistoryScreen = comingSoonInLayout(
  'vm_core:core.navigation.transaction-history',
);
export const SettingsScreen = comingSoonInLayout('vm_core:core.navigation.settings');
export const ConsentsScreen = comingSoonInLayout('vm_core:core.navigation.consents');

// payments
export const DepositScreen = comingSoonInLayout('vm_core:core.navigation.deposit');
export const ExternalProviderScreen = comingSoonInLayout('vm_core:core.navigation.deposit');
export const WithdrawScreen = comingSoonInLayout('vm_core:core.navigation.withdraw');
export const LimitsScreen = comingSoonInLayout('vm_core:core.navigation.limits');
export const AccountSettingsScreen = comingSoonInLayout('vm_core:core.navigation.account-settings');
export const TimeoutScreen = comingSoonInLayout('vm_core:core.navigation.timeout');
export const SelfExclusionScreen = comingSoonInLayout('vm_core:core.navigation.self-exclusion');
export const CloseAccountScreen = comingSoonInLayout('vm_core:core.navigation.close-account');
export const MessagesScreen = comingSoonInLayout('vm_core:core.navigation.messages');
export const MessageScreen = comingSoonInLayout('vm_core:core.navigation.message');

// bonuses
export const BonusesScreen = comingSoonInLayout('vm_core:core.navigation.bonuses');
export const CalendarScreen = comingSoon('vm_core:core.navigation.calendar');

// chat, web-apps
export const ChatScreen = comingSoon('vm_core:core.navigation.chat');
export const CardGamesScreen = comingSoon('vm_core:core.navigation.games');
export const GridoraScreen = comingSoonInLayout('vm_core:core.navigation.gridora');

// public
export const InformationScreen = comingSoonInLayout('vm_core:core.navigation.information');
export const RegulationsScreen = comingSoonInLayout('vm_core:core.navigation.regulations');
export const EmailVerificationScreen = comingSoonInLayout(
  'vm_core:core.navigation.email-verification',
);
export const PromotionsScreen = comingSoonInLayout('vm_core:core.navigation.promotions');
export const PromotionScreen = comingSoonInLayout('vm_core:core.navigation.promotions');
