import { cn } from '@/kit/styles';
import { Box, type BoxProps } from '@/kit/ui';
import { Picture, type PictureProps } from './Picture';
import { useImageState, type ImageSource } from './useImageState';

interface LegacyImageProps
  extends ImageSource, Pick<PictureProps, 'resizeMode' | 'priority'>, BoxProps {
  alt?: string;
}

/** A picture of the content server, with a fallback. Children are drawn over it. */
export function LegacyImage({
  src,
  fallback,
  cdnUrl,
  width,
  height,
  aspectRatio,
  resizeMode,
  priority,
  alt,
  className,
  style,
  children,
  ...props
}: LegacyImageProps) {
  const image = useImageState({ src, fallback, cdnUrl, width, height, aspectRatio });
  const { dimensions } = image;
  const isFullWidth = dimensions.width === '100%';
  // A screen reader does not look inside an image, so one with children goes unnamed.
  const name = children ? undefined : alt;
  const hasPicture = !image.hasError || Boolean(image.fallbackUri);

  return (
    <Box
      accessible={Boolean(name)}
      role={name ? 'img' : undefined}
      aria-label={name || undefined}
      {...props}
      className={cn('overflow-hidden', isFullWidth && 'w-full', className)}
      style={[!isFullWidth && dimensions, style]}
    >
      {hasPicture && (
        <Picture
          src={image.currentUri}
          resizeMode={resizeMode}
          priority={priority}
          onError={image.handleError}
        />
      )}
      {image.showFallbackComponent && fallback}
      {children}
    </Box>
  );
}
