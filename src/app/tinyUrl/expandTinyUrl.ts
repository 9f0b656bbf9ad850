import { ownValue } from '@/kit/data';
import type { TinyUrlMap } from './store';

/** The navigator reads these as orders to open a screen, not as data. */
const RESERVED_PARAMS = ['screen', 'params', 'state', 'initial', 'path', 'merge', 'pop'];

/**
 * The path that a link stands for, with its query but without a fragment. It begins with exactly
 * one "/": the browser's address is set from it, and would otherwise read it as relative or as
 * another host.
 */
export function expandTinyUrl(link: string, tinyUrl: TinyUrlMap): string {
  const given = splitLink(link);
  const target = splitLink(ownValue(tinyUrl, given.path) ?? given.path);
  const added = given.params.filter((param) => !target.params.includes(param));
  const query = [...target.params, ...added].join('&');
  return query ? `/${target.path}?${query}` : `/${target.path}`;
}

function splitLink(link: string) {
  const [address = ''] = link.split('#');
  const [path = '', query = ''] = address.replace(/^\/+/, '').split('?');
  return { path, params: query.split('&').filter((param) => param && !isReserved(param)) };
}

function isReserved(param: string): boolean {
  const [name = ''] = param.split('=');
  try {
    return RESERVED_PARAMS.includes(decodeURIComponent(name).trim());
  } catch {
    return false;
  }
}
