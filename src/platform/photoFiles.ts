import { Directory, File, Paths } from 'expo-file-system';

/** For the camera's photos and the copies of picked files, so that all can be deleted as one. */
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
