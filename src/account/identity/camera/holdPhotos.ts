import { deletePhotos } from '@/platform/photoFiles';

let holders = 0;

/**
 * Photos of identity documents must not stay on the phone: they go once no upload modal and no
 * upload holds them any more.
 */
export function holdPhotos(): () => void {
  holders++;
  return () => {
    holders--;
    deleteUnheldPhotos();
  };
}

/** Also at the start, for an app that was killed, and after a photo that came too late. */
export function deleteUnheldPhotos() {
  if (holders === 0) deletePhotos();
}
