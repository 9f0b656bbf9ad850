export { askAccount } from './askAccount';
export {
  connectAccountClient,
  getHeaders,
  HttpError,
  UserApiClient,
  X_ODDS_SESSION,
} from './client';
export { type ErrorCodes, type ErrorEntry } from './mapper';
export { joinPages } from './joinPages';
export { openSession, type Session, type SessionClient } from './openSession';
export { useFetchMore } from './useFetchMore';
export { useUserInfiniteQuery } from './useUserInfiniteQuery';
export { useUserMutation, type UserMutationOptions } from './useUserMutation';
export { useUserQuery } from './useUserQuery';
export { handleFailure } from './useUserQueryError';
