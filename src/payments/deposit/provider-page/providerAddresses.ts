import { WEBAPP_DOMAIN } from '@/app/endpoints';
import { PROFILE_ROUTES } from '@/app/routes';
import { parseAddress } from '@/kit/data';

/** Where the provider's page leads when the customer is done there. */
export const DEPOSIT_CALLBACK_URL = `${WEBAPP_DOMAIN}${PROFILE_ROUTES.DEPOSIT.path}`;

/** The app's own screen that holds the page. The page's address stays out of links and reports. */
export const PROVIDER_PAGE = `${PROFILE_ROUTES.DEPOSIT.path}/provider`;

const CALLBACK_IN_BASE64 = btoa(DEPOSIT_CALLBACK_URL).replace(/=+$/, '');

/**
 * Whether the payment page has come back. Some providers end on a page of their own that has our
 * address in its query, as it stands or in Base64. The page itself may have it there from the start.
 */
export function isReturn(url: string, openedAddress: string): boolean {
  if (withoutFragment(url) === withoutFragment(openedAddress)) return false;
  return url.includes(DEPOSIT_CALLBACK_URL) || url.includes(CALLBACK_IN_BASE64);
}

/** In the spelling that a browser gives back. */
const withoutFragment = (url: string) => (parseAddress(url)?.href ?? url).split('#')[0];
