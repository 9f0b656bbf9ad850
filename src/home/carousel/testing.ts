/** A banner as an editor writes it. */
export const written = (members: object = {}) => ({
  id: 'banner',
  mobile: true,
  web: true,
  type: 'basic',
  status: 'published',
  target: 'all',
  body: {},
  images: { mobileImageUrl: '', webImageUrl: '' },
  flags: {},
  priority: 1,
  ...members,
});

/**
 * A `data` in `members` replaces the built one whole, event id included; the third argument adds
 * to it or overrides single members.
 */
export const bound = (eventId: string, members: object = {}, data: object = {}) =>
  written({ type: 'eventMarket', data: { eventId, marketType: '1', ...data }, ...members });
