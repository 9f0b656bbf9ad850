import { APP_LINK_PREFIX } from '@/app/routes';

type LinkTarget = { kind: 'system'; url: string } | { kind: 'app'; path: string };

const ABSOLUTE_ADDRESS = /^[a-z][a-z\d+.-]*:\/\/[^/?#]*([^?#]*)/i;

/** A web address stays in the app, as its bare path, unless the link asks for a new window. */
export function getLinkTarget(href: string, target?: string): LinkTarget {
  if (target === '_blank' || href.startsWith('mailto:')) return { kind: 'system', url: href };
  // Our own scheme has no host: what follows it is the path.
  const path = href.startsWith(APP_LINK_PREFIX)
    ? href.slice(APP_LINK_PREFIX.length)
    : (ABSOLUTE_ADDRESS.exec(href)?.[1] ?? href);
  return { kind: 'app', path: path.startsWith('/') ? path : `/${path}` };
}
