/**
 * Socket paths of the offer feeds; the season and tips feeds share NOTIFICATIONS_PATH.
 */
export const LEGACY_PATH = '/online-api/v1/sportevents/web-notifications';
export const NOTIFICATIONS_PATH = '/online-api/v1/offer/notifications';
export const POPULAR_PATH = '/online-api/v1/offer/popular/notifications';
export const FEATURED_PATH = '/online-api/v1/new-web-notifications';
