export { useKycData } from './identity/record/useKycData';
export { ProfileScreen } from './profile/ProfileScreen';
