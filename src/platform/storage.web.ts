import type * as Phone from './storage';

/** For development only: a browser has no key store, so everything lies in the clear. */
export const storage: typeof Phone.storage = {
  getItem: (key) => localStorage.getItem(key),
  setItem: (key, value) => localStorage.setItem(key, value),
  removeItem: (key) => localStorage.removeItem(key),
};
