/**
 * For requests to the back end. A text that is no JSON fails: it is the sign-in page of a hotel, also
 * where the caller does not read the answer. An empty body is an answer.
 */
export const JSON_ONLY = {
  responseType: 'json',
  transitional: { silentJSONParsing: false },
} as const;
