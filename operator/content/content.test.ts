/*
 * Checks over HTTP that files are produced on request with the right type, and that published
 * documents can be exchanged at run time.
 */
import { withOperator } from '../testing/withOperator';

const operator = withOperator();

// The second case shows that the angle brackets of a name don't reach the picture. In the PNG,
// 'IHDR' is the name of its header chunk, readable even when the bytes are taken as text.
test.each([
  ['assets/competitors/logos/sr%3Acompetitor%3A11.svg', 'image/svg+xml', '>ID</text>'],
  ['assets/icons/system/app/%3Cb%3EHome.svg', 'image/svg+xml', '>bHome</text>'],
  ['assets/competitors/jerseys/sr:competitor:11.png', 'image/png', 'IHDR'],
  ['regulations/terms.pdf?timestamp=1', 'application/pdf', '(Regulamin zakladow)'],
])('%s is drawn', async (path, type, part) => {
  const response = await fetch(`${operator.origin}/cdn/${path}`);
  expect(response.headers.get('content-type')).toBe(type);
  expect(await response.text()).toContain(part);
});

test('a test can replace a document or take it away', async () => {
  await operator.control.set({ cdn: { 'tiny_url.json': { a: '/b' } } });
  // A second command leaves the first one's replacement in place, so both are visible below.
  await operator.control.set({ cdn: { 'bot_config.json': null } });
  expect((await operator.call('/cdn/tiny_url.json')).body).toEqual({ a: '/b' });
  expect((await operator.call('/cdn/bot_config.json?timestamp=1')).status).toBe(404);
});
