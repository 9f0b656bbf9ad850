/*
 * Takes a photo with the browser's camera, crops it to the part that getRect names, and returns it
 * as a JPEG File made from the cropped image's bytes. The picture is asked for again until the
 * camera can give one.
 */
import { Camera, CameraView } from 'expo-camera';
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import type * as Phone from './camera';

export { CameraView };

const POLL_MS = 50;

export const mayUseCamera: typeof Phone.mayUseCamera = async () =>
  (await Camera.requestCameraPermissionsAsync()).granted;

export const takePhoto: typeof Phone.takePhoto = async (camera, getRect) => {
  const picture = await takeFirstPicture(camera);
  const { x, y, width, height } = getRect(picture);
  const cropping = ImageManipulator.manipulate(picture.uri);
  const cropped = await cropping.crop({ originX: x, originY: y, width, height }).renderAsync();
  const { uri } = await cropped.saveAsync({ format: SaveFormat.JPEG, compress: 1 });
  const bytes = await (await fetch(uri)).blob();
  return { uri, file: new File([bytes], 'photo.jpg', { type: 'image/jpeg' }) };
};

/** A browser's camera says that it is ready before it has a picture to give. */
async function takeFirstPicture(camera: CameraView) {
  for (;;) {
    try {
      return await camera.takePictureAsync({ imageType: 'jpg' });
    } catch (error) {
      // Only this code means that waiting helps; any other error goes to the caller. Object()
      // keeps Reflect.get from throwing on a thrown value that is no object.
      if (Reflect.get(Object(error), 'code') !== 'ERR_CAMERA_NOT_READY') throw error;
      await new Promise((resolve) => setTimeout(resolve, POLL_MS));
    }
  }
}
