import { useState, type ReactElement } from 'react';
import type { ViewStyle } from 'react-native';
import { CDN_ICON_URL } from '@/app/endpoints';

interface ImageSize {
  width?: number;
  height?: number;
  aspectRatio?: number;
}

export interface ImageSource extends ImageSize {
  /** A complete address, or a path under `cdnUrl` when it begins with "/". */
  src: string;
  /** Takes the place of a picture that fails: another source, or an element. */
  fallback?: string | ReactElement;
  cdnUrl?: string;
}

export function useImageState({ src, fallback, cdnUrl = CDN_ICON_URL, ...size }: ImageSource) {
  // The address, not a flag, so that a failure ends by itself when the source changes.
  const [failedUri, setFailedUri] = useState<string>();
  const [retryCount, setRetryCount] = useState(0);

  const uri = toAddress(src, cdnUrl);
  const fallbackUri = typeof fallback === 'string' ? toAddress(fallback, cdnUrl) : undefined;
  // For an empty source nothing is asked, so no failure would ever be reported.
  const hasError = failedUri === uri || !uri;

  return {
    uri,
    fallbackUri,
    currentUri: (hasError && fallbackUri) || uri,
    dimensions: getDimensions(size),
    hasError,
    showFallbackComponent: hasError && typeof fallback === 'object',
    handleError: () => setFailedUri(uri),
    retry: () => {
      setFailedUri(undefined);
      setRetryCount((count) => count + 1);
    },
    retryCount,
  };
}

function toAddress(source: string, cdnUrl: string) {
  return source.startsWith('/') ? cdnUrl + source : source;
}

function getDimensions({ width, height, aspectRatio }: ImageSize): ViewStyle {
  if (width && height) return { width, height };
  if (!aspectRatio) return { width: '100%' };
  if (width) return { width, height: width / aspectRatio };
  if (height) return { width: height * aspectRatio, height };
  return { aspectRatio };
}
