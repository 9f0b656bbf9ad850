import { Camera, CameraView } from 'expo-camera';
import { File } from 'expo-file-system';
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { Dimensions } from 'react-native';
import type { PickedFile } from './filePicker';
import { photoFolder } from './photoFiles';

export { CameraView };

export interface Size {
  width: number;
  height: number;
}

/** In pixels, from the photo's top left corner. */
export interface PhotoRect extends Size {
  x: number;
  y: number;
}

export interface Photo {
  /** Where it can be shown from, and by which it is deleted. */
  uri: string;
  file: PickedFile;
}

/** Asks the customer, unless they have decided already. */
export async function mayUseCamera(): Promise<boolean> {
  return (await Camera.requestCameraPermissionsAsync()).granted;
}

/** Takes a photo and keeps the part that `getRect` names. Nothing else of it reaches the storage. */
export async function takePhoto(
  camera: CameraView,
  getRect: (size: Size) => PhotoRect,
): Promise<Photo> {
  const picture = await camera.takePictureAsync({
    pictureRef: true,
    shutterSound: false,
    // A phone short of memory gets a smaller photo instead of a failure.
    maxDownsampling: 4,
  });
  const { x, y, width, height } = getSeenRect(picture, getRect);
  const cropping = ImageManipulator.manipulate(picture);
  const cropped = await cropping.crop({ originX: x, originY: y, width, height }).renderAsync();
  const saved = await cropped.saveAsync({ format: SaveFormat.JPEG, compress: 1 });
  for (const bitmap of [picture, cropping, cropped]) bitmap.release();

  const file = new File(saved.uri);
  await file.move(new File(photoFolder(), `photo-${Date.now()}.jpg`));
  const { uri, name, size } = file;
  return { uri, file: { uri, name, size, type: 'image/jpeg' } };
}

/**
 * The package turns a photo upright by the way in which the phone is held, but the preview stays as
 * the screen is. With the phone on its side, what was seen lies across the photo. This can go once
 * both turn alike.
 */
function getSeenRect(photo: Size, getRect: (size: Size) => PhotoRect): PhotoRect {
  if (isWide(photo) === isWide(Dimensions.get('screen'))) return getRect(photo);
  const { x, y, width, height } = getRect({ width: photo.height, height: photo.width });
  return { x: y, y: x, width: height, height: width };
}

const isWide = ({ width, height }: Size) => width > height;
