import type * as Phone from './photoFiles';
import { record } from './recorder';

export const deletePhoto: typeof Phone.deletePhoto = (uri) => {
  record('photoFiles', 'deletePhoto', uri);
  URL.revokeObjectURL(uri);
};

/** A page's photos lie in memory and go with it. */
export const deletePhotos: typeof Phone.deletePhotos = () => record('photoFiles', 'deletePhotos');
