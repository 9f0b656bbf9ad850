import { APP_LINK_PREFIX } from '@/app/routes';

const OWN_PAGE = /^(data:text\/html|about:(blank|srcdoc)(#|$))/;
const OPENED_OUTSIDE = ['http:', 'https:', 'mailto:', 'tel:', APP_LINK_PREFIX.split('//')[0]];

/** What becomes of an address that a message's text wants to load. `inside` lists beginnings. */
export function decideMessageLink(
  url: string,
  inside: readonly string[] = [],
): 'load' | 'open-outside' | 'drop' {
  if (OWN_PAGE.test(url) || inside.some((prefix) => url.startsWith(prefix))) return 'load';
  const scheme = /^[a-z][a-z\d+.-]*:/i.exec(url)?.[0].toLowerCase();
  return OPENED_OUTSIDE.includes(scheme) ? 'open-outside' : 'drop';
}
