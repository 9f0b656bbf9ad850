import { Image, type ImageContentFit, type ImageProps } from 'expo-image';
import { StyleSheet } from 'react-native';

const FITS = {
  contain: 'contain',
  cover: 'cover',
  stretch: 'fill',
  center: 'scale-down',
} satisfies Record<string, ImageContentFit>;

export interface PictureProps extends Pick<ImageProps, 'priority' | 'onLoad'> {
  src: string;
  resizeMode?: keyof typeof FITS;
  onError?: () => void;
}

/** Fills its parent with a picture, cached by address. The parent carries its name. */
export function Picture({
  src,
  resizeMode = 'contain',
  priority = 'normal',
  onLoad,
  onError,
  isHidden,
}: PictureProps & { isHidden?: boolean }) {
  return (
    <Image
      source={src}
      // A recycled row must not show the picture of its last item meanwhile.
      recyclingKey={src}
      accessibilityLabel=""
      contentFit={FITS[resizeMode]}
      priority={priority}
      cachePolicy="memory-disk"
      onLoad={onLoad}
      onError={onError && (() => onError())}
      style={isHidden ? styles.hidden : StyleSheet.absoluteFill}
    />
  );
}

// It keeps its size while hidden: the phone loads nothing into a view that has none.
const styles = StyleSheet.create({ hidden: { position: 'absolute', inset: 0, opacity: 0 } });
