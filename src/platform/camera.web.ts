import { Camera } from 'expo-camera';
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import type * as Phone from './camera';

export { CameraView } from 'expo-camera';

export const mayUseCamera: typeof Phone.mayUseCamera = async () =>
  (await Camera.requestCameraPermissionsAsync()).granted;

export const takePhoto: typeof Phone.takePhoto = async (camera, getRect) => {
  const picture = await camera.takePictureAsync({ imageType: 'jpg' });
  const { x, y, width, height } = getRect(picture);
  const cropping = ImageManipulator.manipulate(picture.uri);
  const cropped = await cropping.crop({ originX: x, originY: y, width, height }).renderAsync();
  const { uri } = await cropped.saveAsync({ format: SaveFormat.JPEG, compress: 1 });
  const bytes = await (await fetch(uri)).blob();
  return { uri, file: new File([bytes], 'photo.jpg', { type: 'image/jpeg' }) };
};
