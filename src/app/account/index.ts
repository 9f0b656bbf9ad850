export { askAccount } from './askAccount';
export { checkSession } from './checkSession';
export {
  connectAccountClient,
  getHeaders,
  HttpError,
  UserApiClient,
  X_ODDS_SESSION,
} from './client';
export {
  getPlatformCode,
  isRefusal,
  judgeFailure,
  type Failure,
  type RefusalReason,
} from './judgeFailure';
export { type ErrorCodes } from './mapper';
export { openSession, type SessionClient } from './openSession';
export { useFetchMore } from './useFetchMore';
export { useUserInfiniteQuery } from './useUserInfiniteQuery';
export { useUserList } from './useUserList';
export { useUserMutation, type UserMutationOptions } from './useUserMutation';
export { useUserQuery } from './useUserQuery';
export { explainFailure, handleFailure } from './useUserQueryError';
