export { PaymentSchema, readAmount, type PaymentValues } from './amount-form/amount';
export { PaymentForm } from './amount-form/PaymentForm';
export { PaymentFormProvider, usePaymentForm } from './amount-form/PaymentFormProvider';
export {
  buildSelectedProvider,
  type PaymentProvider,
  PaymentProviders,
  type SelectedProvider,
  SelectedProviderSchema,
  usePaymentProviders,
} from './amount-form/paymentProviders';
export { BankAccountCopy } from './identity/bank-account/BankAccountCopy';
export { KycBankAccountModal } from './identity/bank-account/KycBankAccountModal';
export { KycBankAccountVerificationModal } from './identity/bank-account/KycBankAccountVerificationModal';
export { deleteUnheldPhotos } from './identity/camera/holdPhotos';
export { DocumentsScreen } from './identity/documents/DocumentsScreen';
export { KycPanel } from './identity/panel/KycPanel';
export { KycStatus } from './identity/panel/KycStatus';
export { useIsAccountIncomplete } from './identity/record/useIsAccountIncomplete';
export { refreshKycData, useKycData, useKycRefresh } from './identity/record/useKycData';
export { UserDataScreen } from './personal-data/UserDataScreen';
export { ProfileScreen } from './profile/ProfileScreen';
export { ConsentsScreen } from './settings/ConsentsScreen';
export { SettingsScreen } from './settings/SettingsScreen';
export { TransactionHistoryScreen } from './transactions/TransactionHistoryScreen';
