import { WEBAPP_DOMAIN } from '@/app/endpoints';
import { classifyAddress, type Destination } from '@/app/routes';

/** A link stays in the app unless it leads elsewhere, or asks for a new window. */
export function getLinkTarget(href: string, target?: string): Destination {
  // The system opens complete addresses only.
  if (target === '_blank')
    return { type: 'external', url: href.startsWith('/') ? WEBAPP_DOMAIN + href : href };
  const place = classifyAddress(href) ?? { type: 'link', path: `/${href}` };
  // From a web address the app's screen gets the path only, without query and fragment.
  if (place.type === 'link' && /^https?:/i.test(href))
    return { type: 'link', path: place.path.split(/[?#]/)[0]! };
  return place;
}
