import { WEBAPP_DOMAIN } from '@/app/endpoints';
import { classifyAddress, type Destination } from '@/app/routes';

/** A link stays in the app unless it leads elsewhere, or asks for a new window. */
export function getLinkTarget(href: string, target?: string): Destination {
  // The system knows nothing of our host.
  if (target === '_blank')
    return { type: 'external', url: href.startsWith('/') ? WEBAPP_DOMAIN + href : href };
  const place = classifyAddress(href) ?? { type: 'link', path: `/${href}` };
  // Of a web address only the bare path counts.
  if (place.type === 'link' && /^https?:/i.test(href))
    return { type: 'link', path: place.path.split(/[?#]/)[0]! };
  return place;
}
