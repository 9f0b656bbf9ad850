import { createMMKV, deleteMMKV } from 'react-native-mmkv';
import type * as Phone from './storage';

/** The phone's key store. */
const mockKeys = new Map<string, string>();

jest.mock('expo-crypto', () => ({ getRandomBytes: jest.requireActual('node:crypto').randomBytes }));
jest.mock('expo-secure-store', () => ({
  getItem: (name: string) => mockKeys.get(name) ?? null,
  setItem: (name: string, key: string) => mockKeys.set(name, key),
}));
jest.mock('react-native-mmkv', () => ({
  createMMKV: jest.fn(() => ({ getString() {}, set() {} })),
  deleteMMKV: jest.fn(),
}));

/** Starts the app and writes something. Gives back how the store was opened. */
function launch() {
  jest.isolateModules(() => {
    const { storage }: typeof Phone = require('./storage');
    storage.setItem('tx_auth', 'S101');
    storage.getItem('tx_auth');
  });
  return jest.mocked(createMMKV).mock.lastCall![0]!;
}

test("what is stored is encrypted, with a key of the device's own that its key store holds", () => {
  const first = launch();
  expect(first).toMatchObject({ encryptionType: 'AES-256' });
  expect(first.encryptionKey).toHaveLength(32);
  expect([...mockKeys.values()]).toEqual([first.encryptionKey]);
  expect(launch()).toEqual(first);
  expect(deleteMMKV).toHaveBeenCalledTimes(1);

  mockKeys.clear();
  expect(launch().encryptionKey).not.toBe(first.encryptionKey);
  expect(deleteMMKV).toHaveBeenCalledTimes(2);
});
