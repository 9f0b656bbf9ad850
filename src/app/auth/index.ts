export {
  AUTH_STATUS,
  type AuthState,
  initialState,
  useAuthStore,
  useAuthStoreWithEq,
} from './authStore';
export { isForAnother } from './isForAnother';
export {
  AuthLoginData,
  CustomerId,
  LoginFormSchema,
  NewSession,
  ProfileData,
  type SessionUser,
} from './schemas';
export {
  customerIdSelector,
  isSignedInSelector,
  isSignedOutSelector,
  pendingRedirectSelector,
  sessionStartSelector,
  tokenSelector,
  userNameSelector,
  userProfileSelector,
} from './selectors';
export {
  goOnWithSignUp,
  readUnfinishedSignUp,
  type UnfinishedSignUp,
  useUnfinishedSignUp,
} from './unfinishedSignUp';
