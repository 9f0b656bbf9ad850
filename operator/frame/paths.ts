import { WrongForm } from './exactForm';

/** Whether a path is the given one or lies under it. Without a given one, every path does. */
export function isUnder(path: string, parent: string | undefined) {
  if (parent === undefined) return true;
  const base = parent.replace(/\/?(\?.*)?$/, '');
  return path === base || path.startsWith(`${base}/`);
}

/** In a pattern `:name` stands for one segment, and a last `*` for all that follow. */
export function matchPath(pattern: string, path: string): Map<string, string> | undefined {
  const wanted = pattern.split('/');
  const given = path.split('/');
  if (wanted.at(-1) === '*') given.push(given.splice(wanted.length - 1).join('/'));
  if (wanted.length !== given.length) return undefined;

  const params = new Map<string, string>();
  for (const [index, part] of wanted.entries()) {
    const segment = given[index] ?? '';
    if (part === '*' || part.startsWith(':')) params.set(part.replace(':', ''), segment);
    else if (part !== segment) return undefined;
  }
  return params;
}

export function decodeSegment(segment: string) {
  try {
    return decodeURIComponent(segment);
  } catch {
    throw new WrongForm(`"${segment}" is not percent-encoded`);
  }
}
