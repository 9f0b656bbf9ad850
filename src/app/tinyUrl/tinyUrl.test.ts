/*
 * Checks how a link becomes a path, and which answers of the operator may replace the saved map.
 * The first part hands its map in as an argument; the second goes through the store and a test
 * operator that is told beforehand how to answer.
 */
import { withOperator } from '@/testing/operator';
import { expandTinyUrl, loadTinyUrls, useTinyUrlStore } from '.';

const operator = withOperator();

// In the last row "%73creen" decodes to "screen" and is dropped together with state and params,
// which leaves btag=7. In "/tagged?utm=1" the target already has utm=1, so it is not added twice.
test.each([
  ['/x', '/promotions/summer'],
  ['x?utm=1', '/promotions/summer?utm=1'],
  ['/tagged?utm=1', '/live?utm=1'],
  ['/tagged?btag=7', '/live?utm=1&btag=7'],
  ['/live?a=1?b=2', '/live?a=1'],
  ['/constructor', '/constructor'],
  ['//example.com/x', '/example.com/x'],
  ['/%zz', '/%zz'],
  ['', '/'],
  ['/live#top', '/live'],
  ['/x#rules?a=1', '/promotions/summer'],
  ['/?screen=constructor', '/'],
  ['/live?%73creen=a&btag=7&state&params=b#top', '/live?btag=7'],
])('the link "%s" stands for "%s"', (link, path) => {
  expect(expandTinyUrl(link, { x: '/promotions/summer', tagged: 'live?utm=1' })).toBe(path);
});

test('a new document replaces the saved map; a failed or broken one leaves it', async () => {
  useTinyUrlStore.setState({ tinyUrl: { old: '/live' } });
  // Each failure is meant for one request, so the next load meets the answer prepared for it.
  const failure = { method: 'GET', path: '/cdn/tiny_url.json', times: 1 } as const;

  await operator.control.fail({ ...failure, status: 500 });
  await loadTinyUrls();
  await operator.control.fail({ ...failure, body: ['no map'] });
  await loadTinyUrls();
  expect(useTinyUrlStore.getState().tinyUrl).toEqual({ old: '/live' });

  await operator.control.set({ cdn: { 'tiny_url.json': { lato: '/promotions/summer' } } });
  await loadTinyUrls();
  expect(useTinyUrlStore.getState().tinyUrl).toEqual({ lato: '/promotions/summer' });
});
