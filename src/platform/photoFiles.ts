import { Directory, File, Paths } from 'expo-file-system';

/** A folder of the camera's own, so that it can be emptied as a whole. */
export function photoFolder() {
  const folder = new Directory(Paths.cache, 'photos');
  folder.create({ idempotent: true });
  return folder;
}

export function deletePhoto(uri: string): void {
  const file = new File(uri);
  if (file.exists) file.delete();
}

export function deletePhotos(): void {
  photoFolder().delete();
}
