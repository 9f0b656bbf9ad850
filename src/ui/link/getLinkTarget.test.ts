/*
 * Checks which links stay inside the app and which are handed to the system as complete addresses,
 * with one table for each outcome.
 */
import { WEBAPP_DOMAIN as OURS } from '@/app/endpoints';
import { getLinkTarget } from './getLinkTarget';

test.each([
  ['/profile/deposit?amount=20', '/profile/deposit?amount=20'],
  [`${OURS}/promotions/1?from=mail#terms`, '/promotions/1'],
  [`${OURS}?next=/live`, '/'],
  ['live', '/live'],
  ['kelvaro://promotions/summer', '/promotions/summer'],
])('%s is followed inside the app as %s', (href, path) => {
  expect(getLinkTarget(href)).toEqual({ type: 'link', path });
});

// '_blank' alone sends out a page of the app's own, while the other rows go out by what their
// address is.
test.each([
  [`${OURS}/promotions?from=mail`, '_blank'],
  [`${OURS}/cdn/terms.pdf`, '_self'],
  ['https://help.example/addiction', '_self'],
  ['tel:+48801889880', '_self'],
  ['mailto:help@operator.test', undefined],
])('%s with the target %s goes to the system whole', (url, target) => {
  expect(getLinkTarget(url, target)).toEqual({ type: 'external', url });
});

test('a document that is named by its path alone opens by its whole address', () => {
  // The leading slash makes `getLinkTarget` put the domain in front.
  const url = `${OURS}/cdn/terms.pdf`;
  expect(getLinkTarget('/cdn/terms.pdf', '_blank')).toEqual({ type: 'external', url });
});
