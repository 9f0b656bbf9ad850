export { PaymentSchema, readAmount, type PaymentValues } from './amount-form/amount';
export { PaymentForm } from './amount-form/PaymentForm';
export { PaymentFormProvider, usePaymentForm } from './amount-form/PaymentFormProvider';
export { useKycData } from './identity/record/useKycData';
export { UserDataScreen } from './personal-data/UserDataScreen';
export { ProfileScreen } from './profile/ProfileScreen';
export { ConsentsScreen } from './settings/ConsentsScreen';
export { SettingsScreen } from './settings/SettingsScreen';
export { TransactionHistoryScreen } from './transactions/TransactionHistoryScreen';
