import { NativeModules } from 'react-native';

interface WebPagesModule {
  forgetVisits: () => void;
  deleteCaptures: () => void;
}

/** From `plugins/WebPagesPackage.java`. */
const native: WebPagesModule = NativeModules.WebPages;

/** Deletes the cookies and the storage of every page that the app has shown. */
export const forgetVisits = () => native.forgetVisits();

/**
 * Deletes what the camera took for a page's file field: the web view's library keeps it for ever. This
 * can go once it does not.
 */
export const deleteCaptures = () => native.deleteCaptures();
