import { getLinkTarget } from './getLinkTarget';

test.each([
  ['/profile/deposit?amount=20', '/profile/deposit?amount=20'],
  ['https://operator.test/promotions/1?from=mail#terms', '/promotions/1'],
  ['https://operator.test?next=/live', '/'],
  ['live', '/live'],
  ['kelvaro://promotions/summer', '/promotions/summer'],
])('%s is followed inside the app as %s', (href, path) => {
  expect(getLinkTarget(href)).toEqual({ kind: 'app', path });
});

test.each([
  ['https://operator.test/promotions?from=mail', '_blank'],
  ['mailto:help@operator.test', undefined],
])('%s with the target %s goes to the system whole', (url, target) => {
  expect(getLinkTarget(url, target)).toEqual({ kind: 'system', url });
});
