import { deletePhotos } from '@/platform/photoFiles';

let holders = 0;

/**
 * Photos of identity documents must not stay on the phone: they go once no upload modal, no upload
 * and no exposure holds them any more. That also takes those of an app that was killed meanwhile.
 */
export function holdPhotos(): () => void {
  holders++;
  return () => {
    holders--;
    if (holders === 0) deletePhotos();
  };
}
