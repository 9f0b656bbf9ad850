/*
 * Checks that one id is made, stored and reused, that a damaged one is replaced, and that a
 * failing store still leaves one id per run. Each launch loads the module afresh, while
 * localStorage carries over between the launches of one test.
 */
import type * as Module from './getDeviceId';

const UUID = /^[\da-f]{8}(-[\da-f]{4}){3}-[\da-f]{12}$/;
const stored = () => localStorage.getItem('DEVICE_ID');

/** The app starts anew, with what an earlier run has left. */
function launch(): () => Promise<string> {
  // The module remembers its promise in a variable, so without this reset a second launch would
  // give back the remembered id and never read the storage.
  jest.resetModules();
  const { getDeviceId }: typeof Module = require('./getDeviceId');
  return getDeviceId;
}

beforeEach(() => localStorage.clear());

test('overlapping first calls and all later ones get the one stored id', async () => {
  const getDeviceId = launch();
  const [first, second] = await Promise.all([getDeviceId(), getDeviceId()]);

  expect(first).toMatch(UUID);
  expect([second, await getDeviceId(), stored(), await launch()()]).toEqual(Array(4).fill(first));
});

// The last row has the full length and differs only by one letter that is no hexadecimal digit.
test.each(['', 'null', 'c0c1f3e4-7ff8-466e-aed4', 'ć0c1f3e4-7ff8-466e-aed4-54e7c21089b7'])(
  'the damaged id "%s" gives way to a new one, which stays',
  async (damaged) => {
    localStorage.setItem('DEVICE_ID', damaged);
    const id = await launch()();
    expect(id).toMatch(UUID);
    expect([stored(), await launch()()]).toEqual([id, id]);
  },
);

test('a phone that can store none keeps one for as long as the app runs', async () => {
  const setItem = jest.spyOn(localStorage, 'setItem');
  setItem.mockImplementation(() => {
    throw new Error('No room');
  });
  const getDeviceId = launch();
  expect(await getDeviceId()).toBe(await getDeviceId());
  setItem.mockRestore();
});
