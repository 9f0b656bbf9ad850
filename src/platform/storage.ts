import { getRandomBytes } from 'expo-crypto';
import * as SecureStore from 'expo-secure-store';
import { createMMKV, deleteMMKV, type MMKV } from 'react-native-mmkv';

export interface DeviceStorage {
  getItem(key: string): string | null;
  setItem(key: string, value: string): void;
  removeItem(key: string): void;
}

const STORE_ID = 'app';
const KEY_NAME = 'storage-key';
const KEY_LENGTH = 32;
const KEY_ALPHABET = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789-_';

let unlocked: MMKV | undefined;

/** Encrypted, with its key in the phone's key store. Unlocked by the first access. */
export const storage: DeviceStorage = {
  getItem: (key) => unlock().getString(key) ?? null,
  setItem: (key, value) => unlock().set(key, value),
  removeItem(key) {
    const store = unlock();
    if (store.remove(key) || !store.contains(key)) return;
    // Even a removal is written behind what the file holds, for which a full phone may have no room.
    // Trimming closes the gaps in the file where it lies.
    store.trim();
    if (!store.remove(key)) rewriteWithout(key, store);
  },
};

/**
 * For a file without gaps. Emptying it needs no room, and gives back that of the others. An app that is
 * killed in between loses what was not yet back.
 */
function rewriteWithout(key: string, store: MMKV) {
  const kept = store.getAllKeys().flatMap((name) => {
    const text = name === key ? undefined : store.getString(name);
    return text === undefined ? [] : [{ name, text }];
  });
  store.clearAll();
  // The file grows by leaps, and a long text may ask for more than there is: it must not cost the rest.
  kept.sort((a, b) => a.text.length - b.text.length);
  for (const { name, text } of kept) store.set(name, text);
}

function unlock() {
  unlocked ??= createMMKV({
    id: STORE_ID,
    encryptionKey: SecureStore.getItem(KEY_NAME) ?? createKey(),
    encryptionType: 'AES-256',
  });
  return unlocked;
}

function createKey() {
  // What was written under a lost key can never be read again.
  deleteMMKV(STORE_ID);
  const key = Array.from(
    getRandomBytes(KEY_LENGTH),
    (byte) => KEY_ALPHABET[byte % KEY_ALPHABET.length],
  ).join('');
  SecureStore.setItem(KEY_NAME, key);
  return key;
}
