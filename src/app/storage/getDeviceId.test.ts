import { getDeviceId } from './getDeviceId';

test('overlapping first calls and all later ones get the one stored id', async () => {
  const [first, second] = await Promise.all([getDeviceId(), getDeviceId()]);

  expect(first).toMatch(/^[\da-f-]{36}$/);
  expect([second, await getDeviceId(), localStorage.getItem('DEVICE_ID')]).toEqual([
    first,
    first,
    first,
  ]);
});
