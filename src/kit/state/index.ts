export { createPersistedStore } from './createPersistedStore';
export { createStore, createWithEqFunction, type StoreHook } from './createStore';
export { createStoreContext } from './createStoreContext';
export { inOneNotice } from './inOneNotice';
export { writeItem } from './writeItem';
