export { askAccount } from './askAccount';
export { checkSession } from './checkSession';
export {
  connectAccountClient,
  getHeaders,
  HttpError,
  UserApiClient,
  X_ODDS_SESSION,
} from './client';
export { explainFailure, type ErrorCodes } from './explainFailure';
export { handleFailure } from './handleFailure';
export {
  getPlatformCode,
  mayPass,
  isRefusal,
  judgeFailure,
  type Failure,
  type RefusalReason,
} from './judgeFailure';
export { openSession, type SessionClient } from './openSession';
export { reportFailure } from './reportFailure';
export { useFetchMore } from './useFetchMore';
export { useUserInfiniteQuery } from './useUserInfiniteQuery';
export { leaveOutOfUserLists, useUserList } from './useUserList';
export { useUserMutation, type UserMutationOptions } from './useUserMutation';
export { useUserQuery } from './useUserQuery';
