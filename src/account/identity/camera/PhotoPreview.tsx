/*
 * Covers its parent with the photo that was taken and asks whether to use it or take another. It
 * holds no state and deletes no file: both buttons only call back, and the caller decides what
 * becomes of the photo.
 */
import { Image, StyleSheet } from 'react-native';
import { SlideInRight } from 'react-native-reanimated';
import { useRazoruzuTranslation } from '@/app/i18n';
import { AnimatedBox } from '@/kit/motion';
import { Box, Text } from '@/kit/ui';
import type { Photo } from '@/platform/camera';
import { Button } from '@/ui/button';
import { RazoruzuTrans } from '@/ui/text';
import { Toast } from '@/ui/toast';
import { CARD } from './cropRect';

interface PhotoPreviewProps {
  photo: Photo;
  onUse: () => void;
  onRetake: () => void;
}

export function PhotoPreview({ photo, onUse, onRetake }: PhotoPreviewProps) {
  const { t } = useRazoruzuTranslation();
  // It lies over its parent instead of replacing it, so the background must stay opaque to hide
  // what is beneath.
  return (
    <AnimatedBox entering={SlideInRight} className="absolute inset-0 gap-4 bg-background p-4">
      <Toast
        message={
          <Text>
            <RazoruzuTrans
              i18nKey="vm_common:registrationForm.documentImages.dialog.options.pictureInfo"
              components={{ strong: <Text className="text-md font-bold" /> }}
            />
          </Text>
        }
      />
      {/* Not the app's own picture, which would keep a copy on the phone's disk. */}
      <Image
        source={{ uri: photo.uri }}
        resizeMode="contain"
        accessibilityLabel={t('vm_common:account.documents.documentImageLabel')}
        style={styles.card}
      />
      <Box className="mt-auto gap-2">
        <Button
          size="big"
          title={t('vm_common:registrationForm.documentImages.dialog.cameraButtons.save')}
          onPress={onUse}
        />
        <Button
          size="big"
          variant="outlineWhite"
          title={t('vm_common:registrationForm.documentImages.dialog.cameraButtons.retry')}
          onPress={onRetake}
        />
      </Box>
    </AnimatedBox>
  );
}

/**
 * The height follows from the width: 341 wide gives 214 high. DocumentCamera cuts photos to the
 * same proportions, so "contain" fills the box but for rounding; a photo of another shape would
 * show whole, with empty strips.
 */
const styles = StyleSheet.create({
  card: { width: '100%', aspectRatio: CARD.width / CARD.height },
});
