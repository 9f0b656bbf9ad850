// The camera, what cuts its photos, and the picker of documents.
import { randomUUID } from 'node:crypto';
import { createElement, type Ref, useEffect, useImperativeHandle } from 'react';
import { fileSystem } from './fileSystem';

/** The phone lies on its side, and the package turns a photo upright. The screen stays as it was. */
const PHOTO = { width: 4000, height: 3000 };

/** What a native object of Expo does once it is let go of. */
function releasable<Native extends object>(native: Native) {
  let isReleased = false;
  const release = () => void (isReleased = true);
  return new Proxy(native, {
    get(target, name) {
      if (isReleased) throw new Error('Cannot use shared object that was already released');
      return name === 'release' ? release : Reflect.get(target, name);
    },
  });
}

interface CameraProps {
  ref: Ref<object>;
  onCameraReady: () => void;
}

function CameraView({ ref, onCameraReady }: CameraProps) {
  useImperativeHandle(ref, () => ({
    async takePicture({ pictureRef }: { pictureRef?: boolean }) {
      if (!pictureRef) throw new Error('The photo of a document must not be written to a file');
      return releasable({ ...PHOTO });
    },
  }));
  // oxlint-disable-next-line react/exhaustive-deps -- it starts once
  useEffect(() => onCameraReady(), []);
  return createElement('ExpoCamera');
}

export const ExpoCamera = {
  View: CameraView,
  requestCameraPermissionsAsync: async () => ({
    status: 'granted',
    granted: true,
    canAskAgain: true,
    expires: 'never',
  }),
};

interface CropRect {
  originX: number;
  originY: number;
  width: number;
  height: number;
}

export const ExpoImageManipulator = {
  manipulate(source: typeof PHOTO) {
    let size = { width: source.width, height: source.height };
    const context = releasable({
      crop({ originX, originY, width, height }: CropRect) {
        // `Bitmap.createBitmap` throws on a part that reaches out of the bitmap.
        if (originX + width > size.width || originY + height > size.height)
          throw new Error('x + width must be <= bitmap.width()');
        size = { width, height };
        return context;
      },
      renderAsync: async () =>
        releasable({
          ...size,
          async saveAsync() {
            const uri = `${fileSystem.cacheDirectory}ImageManipulator/${randomUUID()}.jpg`;
            const file = new fileSystem.FileSystemFile(uri);
            file.create({ intermediates: true });
            // As many bytes as it is wide: so the operator sees what was cut.
            file.write(new Uint8Array(size.width));
            return { uri, ...size, base64: null };
          },
        }),
    });
    return context;
  },
};

/** The one document. It lies in a cloud: its stream has no length, nor has its record. */
const SCAN = { uri: 'content://com.cloud.documents/document/1', name: 'Dowód, tył.pdf' };
const scan = new fileSystem.FileSystemFile(SCAN.uri);
scan.create({ intermediates: true });
scan.write('%PDF-1.7');

export const ExpoDocumentPicker = {
  async getDocumentAsync({ type }: { type: string[] }) {
    if (type.length === 0) throw new Error('type must be a list of strings');
    const mimeType = 'application/pdf';
    const asset = { ...SCAN, mimeType, size: null, lastModified: Date.now() };
    return { canceled: false, assets: [asset] };
  },
};

/** What a request reads from the phone; nothing when there is no such file. */
export function readPhoneFile(uri: string): Uint8Array | undefined {
  // RequestBodyUtil.kt announces what the stream has ready, and OkHttp holds the request to that.
  if (uri === SCAN.uri) throw new Error('expected 0 bytes but received 8');
  const file = new fileSystem.FileSystemFile(uri);
  return file.exists ? file.bytesSync() : undefined;
}
