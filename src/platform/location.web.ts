/*
 * Reads the page's origin once, at load; without a location it is undefined.
 */
import type * as Phone from './location';

export const pageOrigin: typeof Phone.pageOrigin = globalThis.location?.origin;
