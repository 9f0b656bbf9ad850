// Loads the endpoints without a page and then on a page of another origin, and compares which
// addresses change with it.
test.each([
  [undefined, undefined, null],
  ['https://preview.example:8443', 'https://preview.example:8443', 'wss://preview.example/feed'],
])('on the page %s only what belongs to the account follows it', (page, account, feed) => {
  // The addresses are computed while the module loads, so the location must be in place before
  // `require`.
  jest.resetModules();
  Object.assign(globalThis, { location: page && { origin: page } });
  const endpoints: typeof import('./endpoints') = require('./endpoints');

  const operator = process.env.EXPO_PUBLIC_OPERATOR_ORIGIN;
  expect(endpoints.KPX_API_URL).toBe(`${account ?? operator}/rest/kelvaro`);
  expect(endpoints.API_GATEWAY_URL_V1).toBe(`${operator}/online-api/v1`);
  expect(endpoints.getWSSConfigValue('/feed')).toBe(feed);
});
