import { settings } from './settings';

/** How the CRM knows this app. */
export const SOLITICS_CONFIG = {
  brand: settings.crmBrand,
  popupToken: settings.crmBrand,
  branch: '1',
};

/** The height of the top bar, and so the offset of whatever must stay clear of it. */
export const HEADER_HEIGHT = 48;

/** The account platform holds nothing older. */
export const PRODUCTION_DATE_FROM = '2024-05-01';

// Shared with the operator's other front ends. Nothing in this app reads them.
/** @public */
export const DEFAULT_SUPPORTED_LANGS = false;
/** @public */
export const COMPATIBILITY_JSON = 'v4';
/** @public */
export const VALMOR_APP_BASE_PATH = '/account';
/** @public */
export const API_GATEWAY_PATH = '/online-api/v1';
/** @public */
export const VALMOR_TEXT_PREFIX = '[VALMOR]';
