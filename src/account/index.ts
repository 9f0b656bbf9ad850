export { useKycData } from './identity/record/useKycData';
export { PaymentSchema, readAmount, type PaymentValues } from './amount-form/amount';
export { PaymentForm } from './amount-form/PaymentForm';
export { PaymentFormProvider, usePaymentForm } from './amount-form/PaymentFormProvider';
export { ProfileScreen } from './profile/ProfileScreen';
