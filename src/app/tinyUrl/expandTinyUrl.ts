import { ownValue } from '@/kit/data';
import type { TinyUrlMap } from './store';

/**
 * The path that a link stands for, with its query. It begins with exactly one "/": the browser's
 * address is set from it, and would otherwise read it as relative or as another host.
 */
export function expandTinyUrl(link: string, tinyUrl: TinyUrlMap): string {
  const [path = '', query] = withoutLeadingSlashes(link).split('?');
  const target = `/${withoutLeadingSlashes(ownValue(tinyUrl, path) ?? path)}`;
  if (!query || target.includes(query)) return target;
  return `${target}${target.includes('?') ? '&' : '?'}${query}`;
}

const withoutLeadingSlashes = (path: string) => path.replace(/^\/+/, '');
