import { classifyAddress, type Destination } from '@/app/routes';

/** A link stays in the app unless it leads elsewhere, or asks for a new window. */
export function getLinkTarget(href: string, target?: string): Destination {
  if (target === '_blank') return { type: 'external', url: href };
  const place = classifyAddress(href) ?? { type: 'link', path: `/${href}` };
  // Of a web address only the bare path counts.
  if (place.type === 'link' && /^https?:/i.test(href))
    return { type: 'link', path: place.path.split(/[?#]/)[0]! };
  return place;
}
