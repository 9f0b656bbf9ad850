import { useState, type ReactElement } from 'react';
import { Box, mapNativeProps, type NativeProps } from '@/kit/ui';
import { Picture, type PictureProps } from './Picture';

interface ImageProps extends PictureProps, NativeProps {
  alt?: string;
  width?: number;
  height?: number;
  className?: string;
  /** Shown until the picture has loaded, and for good when it fails. */
  loading?: ReactElement;
}

/** A picture from a complete address. For the content server's paths there is `LegacyImage`. */
export function Image({
  src,
  alt,
  width,
  height,
  className,
  loading,
  priority,
  resizeMode,
  onLoad,
  onError,
  ...props
}: ImageProps) {
  const [loadedSrc, setLoadedSrc] = useState<string>();
  const isLoading = loading !== undefined && loadedSrc !== src;
  const label = props.accessibilityLabel ?? alt;

  return (
    <Box
      accessible={Boolean(label)}
      role={label && !props.accessibilityRole ? 'img' : undefined}
      {...mapNativeProps({ ...props, accessibilityLabel: label })}
      className={className}
      style={[width !== undefined && { width }, height !== undefined && { height }]}
    >
      {isLoading && loading}
      <Picture
        src={src}
        priority={priority}
        resizeMode={resizeMode}
        isHidden={isLoading}
        onError={onError}
        onLoad={(event) => {
          setLoadedSrc(src);
          onLoad?.(event);
        }}
      />
    </Box>
  );
}
