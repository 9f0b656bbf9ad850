/*
 * Shows the live camera behind a card-shaped frame and hands on a photo cut to what the frame
 * showed. The size of the preview, measured at layout, and the size of the photo together give the
 * rectangle to cut. The shutter is off until the camera reports that it is ready, and again during
 * an exposure. Failures are reported and told in a toast; a camera that cannot start also calls
 * `onUnavailable`.
 */
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useRazoruzuTranslation } from '@/app/i18n';
import { useOneAtATime } from '@/kit/hooks';
import { captureException } from '@/kit/reporting';
import { showToast } from '@/kit/toasts';
import { Box, TouchableView } from '@/kit/ui';
import { CameraView, takePhoto, type Photo, type Size } from '@/platform/camera';
import { GradientFill } from '@/ui/gradient';
import { useTheme } from '@/ui/theme';
import { CARD, cutCard, findFramed } from './cropRect';
import { deleteUnheldPhotos } from './holdPhotos';

interface DocumentCameraProps {
  onPhoto: (photo: Photo) => void;
  /** The phone has no camera to give, or another app holds it. */
  onUnavailable: () => void;
}

/** Photographs a document through a frame, and keeps what lay in the frame. */
export function DocumentCamera({ onPhoto, onUnavailable }: DocumentCameraProps) {
  const { t } = useRazoruzuTranslation();
  const camera = useRef<CameraView>(null);
  // Zero until the first layout. With a zero length `findFramed` gives nothing, and the cut falls
  // back to the middle of the photo.
  const [preview, setPreview] = useState<Size>({ width: 0, height: 0 });
  const [isReady, setReady] = useState(false);

  function tellFailure(error: unknown) {
    captureException(error, { tags: TAGS });
    showToast.error('vm_common:account.documents.errors.camera');
  }

  const capture = useOneAtATime(async () => {
    // The ref is empty when no camera is mounted. It is read again in the catch, because it may
    // have been emptied during the wait.
    if (!camera.current) return;
    setReady(false);
    try {
      // The rectangle is worked out in a callback, as the size of the photo is known only once it
      // has been taken.
      onPhoto(await takePhoto(camera.current, (photo) => getRect(photo, preview)));
    } catch (error) {
      // A camera that closes breaks off its exposure: the customer has gone back.
      if (camera.current) tellFailure(error);
    }
    // Comes after `onPhoto` and after a failure alike. While a modal or an upload holds the photos
    // this deletes nothing; if the last hold ended during the exposure, the late file goes here.
    deleteUnheldPhotos();
    setReady(true);
  });

  return (
    <Box
      className="grow"
      onLayout={({ nativeEvent }) => setPreview(nativeEvent.layout)}
      testID="document-camera"
    >
      <CameraView
        ref={camera}
        style={StyleSheet.absoluteFill}
        onCameraReady={() => setReady(true)}
        onMountError={({ message }) => {
          tellFailure(message);
          onUnavailable();
        }}
      />
      <CardFrame />
      <Shutter
        label={t('vm_common:registrationForm.documentImages.dialog.options.camera')}
        disabled={!isReady}
        onPress={capture}
      />
    </Box>
  );
}

const TAGS = { type: '[useCameraDocuments]' };

/**
 * Falls back to the largest card in the middle, so a photo is still cut when the frame does not
 * fit. A photo of 4000 by 2000 behind a preview of 1000 by 200 would need a height of 2490, so it
 * is cut to 3187 by 2000 instead.
 */
function getRect(photo: Size, preview: Size) {
  const framed = findFramed(photo, preview);
  if (framed) return framed;
  // Only the two lengths are taken, so nothing else that the photo object carries gets into the
  // report.
  const { width, height } = photo;
  captureException('Could not calculate camera crop rectangle', {
    tags: TAGS,
    extra: { photo: { width, height }, preview },
  });
  return cutCard(photo);
}

/** Dims what will not be kept. */
function CardFrame() {
  // The same element stands above and below and grows equally, which keeps the frame in the
  // middle, where `findFramed` looks for it. The side strips are the margin that it subtracts, so
  // neither can change alone.
  const dimmed = <Box className="grow bg-black/60" />;
  return (
    <Box className="absolute inset-0" style={styles.untouchable}>
      {dimmed}
      <Box className="flex-row">
        <Box className="w-4 bg-black/60" />
        <Box className="grow border-2 border-primary" style={styles.card} />
        <Box className="w-4 bg-black/60" />
      </Box>
      {dimmed}
    </Box>
  );
}

interface ShutterProps {
  label: string;
  disabled: boolean;
  onPress: () => void;
}

function Shutter({ label, disabled, onPress }: ShutterProps) {
  const { colors } = useTheme().theme;
  return (
    <Box className="absolute right-0 bottom-[42px] left-0 items-center">
      <TouchableView
        role="button"
        aria-label={label}
        disabled={disabled}
        onPress={onPress}
        className="size-[70px] rounded-full border-2 border-primary/60 p-1"
      >
        <Box className="grow overflow-hidden rounded-full">
          <GradientFill from={colors.brandYellow} to={colors.lightYellow} towards="right" />
        </Box>
      </TouchableView>
    </Box>
  );
}

const styles = StyleSheet.create({
  untouchable: { pointerEvents: 'none' },
  card: { aspectRatio: CARD.width / CARD.height },
});
