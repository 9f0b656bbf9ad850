/*
 * Decides what becomes of an address that a page wants to open, and marks our own pages for the
 * in-app view. The order of the checks matters: refusals come first, then foreign hosts, then our
 * files, and only what remains is compared with the shown page.
 */
import { CDN_CONFIG_URL } from '@/app/endpoints';
import { ownPathOf } from '@/app/routes';

export type LoadDecision =
  | { type: 'load' | 'refuse' | 'open-outside' }
  | { type: 'open-in-app'; path: string };

interface ShownPage {
  uri: string;
  shouldStayInWebView: boolean;
}

function addIsWebViewParam(url: string): string {
  return `${url}${url.includes('?') ? '&' : '?'}isWebView=true`;
}

/**
 * The word counts anywhere in the address, even in a query.
 */
function isBlockedRequest(url: string): boolean {
  return !url.startsWith('http') || url.includes('livechat');
}

/** A test of the text alone, which a look-alike host passes: `decideLoad` does not rely on it. */
export function isThirdPartyRequest(url: string, origin: string): boolean {
  return !url.includes(origin) || url.includes(CDN_CONFIG_URL);
}

function isSamePageNavigation(url: string, otherUrl: string): boolean {
  // Query and fragment are ignored, but a trailing slash makes it another page.
  return url.split(/[?#]/)[0] === otherUrl.split(/[?#]/)[0];
}

/** Our own pages are asked for their in-app look. */
export function getPageAddress(uri: string): string {
  if (ownPathOf(uri) === undefined) return uri;
  // For `/faq?a=1#top` the parameter joins `/faq?a=1` with `&`, and `#top` is put back behind it.
  const [base = '', fragment] = uri.split('#');
  return addIsWebViewParam(base) + (fragment ? `#${fragment}` : '');
}

export function decideLoad(url: string, { uri, shouldStayInWebView }: ShownPage): LoadDecision {
  if (isBlockedRequest(url)) return { type: 'refuse' };
  const path = ownPathOf(url);
  if (path === undefined) return { type: shouldStayInWebView ? 'load' : 'open-outside' };
  if (url.includes(CDN_CONFIG_URL)) return { type: 'open-outside' };
  return isSamePageNavigation(url, uri) ? { type: 'load' } : { type: 'open-in-app', path };
}
