import type * as Phone from './splash';

// A browser has no splash of its own: the dark, empty page counts as one.
let isShowing = true;

export const holdNativeSplash: typeof Phone.holdNativeSplash = () => {};

export const isNativeSplashShowing: typeof Phone.isNativeSplashShowing = () => isShowing;

export const hideNativeSplash: typeof Phone.hideNativeSplash = () => {
  isShowing = false;
  return Promise.resolve();
};
