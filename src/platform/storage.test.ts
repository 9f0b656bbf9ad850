/*
 * Checks the phone's storage against a key store and an item store held in maps. Both maps outlive
 * the module under test, which is loaded afresh for each launch, so they play the part of the
 * phone's disk. Two flags decide whether the store is full and whether trimming helps.
 */
import { createMMKV, deleteMMKV } from 'react-native-mmkv';
import type * as Phone from './storage';

/** The phone's key store. */
const mockKeys = new Map<string, string>();

jest.mock('expo-crypto', () => ({ getRandomBytes: jest.requireActual('node:crypto').randomBytes }));
jest.mock('expo-secure-store', () => ({
  // Null for a missing name is what makes the storage create a key.
  getItem: (name: string) => mockKeys.get(name) ?? null,
  setItem: (name: string, key: string) => mockKeys.set(name, key),
}));
const mockItems = new Map<string, string>();
let mockIsFull = false;
/** What was removed or replaced before still takes room in the file. */
let mockHasGaps = false;
const mockClearAll = jest.fn(() => mockItems.clear());

jest.mock('react-native-mmkv', () => ({
  createMMKV: jest.fn(() => ({
    getString: (key: string) => mockItems.get(key),
    set(key: string, text: string) {
      // Full means full for long texts only: the short ones of the tests still fit after an
      // emptying.
      if (mockIsFull && text.length > 1000) throw new Error('No room');
      mockItems.set(key, text);
    },
    contains: (key: string) => mockItems.has(key),
    getAllKeys: () => [...mockItems.keys()],
    clearAll: mockClearAll,
    trim() {
      if (mockHasGaps) mockIsFull = false;
    },
    // It appends to the file, and says no where there is no room.
    remove: (key: string) => !mockIsFull && mockItems.delete(key),
  })),
  deleteMMKV: jest.fn(),
}));

/** Starts the app and writes something. Gives back how the store was opened. */
function launch() {
  // A fresh copy of the module has no unlocked store yet, so it must look up its key again, as
  // after a restart.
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
  // The second launch finds the key, so the count of deletions stays at 1 until the key store is
  // emptied.
  expect(launch()).toEqual(first);
  expect(deleteMMKV).toHaveBeenCalledTimes(1);

  mockKeys.clear();
  expect(launch().encryptionKey).not.toBe(first.encryptionKey);
  expect(deleteMMKV).toHaveBeenCalledTimes(2);
});

test.each([
  ['a phone', false, false, 0],
  // Whoever is killed between the emptying and the last item would lose the others.
  ['a full phone, without emptying the store', true, true, 0],
  ['a full phone whose store has no room to gain', true, false, 1],
])('an item is removed, and no other, from %s', (_, isFull, hasGaps, emptyings) => {
  mockItems.clear();
  mockClearAll.mockClear();
  mockIsFull = isFull;
  mockHasGaps = hasGaps;
  jest.isolateModules(() => {
    const { storage }: typeof Phone = require('./storage');
    storage.setItem('tx_auth', 'S101');
    storage.setItem('tx_favourites', '[]');
    storage.removeItem('tx_auth');
    // A failed removal of a key that is not there must end before the trimming and the emptying;
    // otherwise the last row would count 2.
    storage.removeItem('unknown');
  });
  expect([...mockItems]).toEqual([['tx_favourites', '[]']]);
  expect(mockClearAll).toHaveBeenCalledTimes(emptyings);
});

test('on a full phone a long text that finds its room taken costs no other', () => {
  mockItems.clear();
  mockIsFull = false;
  mockHasGaps = false;
  jest.isolateModules(() => {
    const { storage }: typeof Phone = require('./storage');
    storage.setItem('bet-slip', '-'.repeat(2000));
    storage.setItem('tx_auth', 'S101');
    storage.setItem('lang', 'pl');
    // Only now, since the 2000 characters could not have been stored before. The rewriting then
    // puts back `S101` first, being shorter, and throws at the long text; in the order of storing,
    // it would have thrown before `S101` was back.
    mockIsFull = true;
    expect(() => storage.removeItem('lang')).toThrow('No room');
  });
  expect([...mockItems]).toEqual([['tx_auth', 'S101']]);
});
