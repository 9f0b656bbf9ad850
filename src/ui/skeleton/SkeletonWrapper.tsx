import { useState, type ReactNode } from 'react';
import { useFocusEffect } from '@/kit/focus';
import { SkeletonWrapperItem, type SkeletonWrapperItemProps } from './SkeletonWrapperItem';

const DEFAULT_TIMEOUT_MS = 5000;

interface SkeletonWrapperProps extends SkeletonWrapperItemProps {
  isEmptyData?: boolean;
  /** For a section that is empty or has timed out: shown in its place or, if a function, called. */
  fallback?: ReactNode | (() => void);
  /** In ms; read once. */
  timeout?: number;
  /** Never time out. */
  holdUntilSettled?: boolean;
  /** A time-out brings the fallback only while the data is empty. */
  resetFallbackOnData?: boolean;
}

/** Chooses between a section's skeleton, its content and its fallback. */
export function SkeletonWrapper({
  isLoading = false,
  isEmptyData = false,
  fallback,
  timeout,
  holdUntilSettled = false,
  resetFallbackOnData = false,
  ...item
}: SkeletonWrapperProps) {
  const hasTimedOut = useTimeOut(isLoading && !holdUntilSettled, timeout);
  const hasEndedEmpty = !isLoading && isEmptyData;
  const isFallbackDue = hasEndedEmpty || (hasTimedOut && (isEmptyData || !resetFallbackOnData));

  useFocusEffect(() => {
    if (isFallbackDue && typeof fallback === 'function') fallback();
  }, [isFallbackDue, fallback]);

  if (isFallbackDue && typeof fallback !== 'function') return fallback;
  return <SkeletonWrapperItem {...item} isLoading={isLoading} />;
}

/** Only time on the focused screen counts: after a return the wait starts anew. */
function useTimeOut(isWaiting: boolean, timeout?: number) {
  const [timeoutMs] = useState(timeout || DEFAULT_TIMEOUT_MS);
  const [hasTimedOut, setTimedOut] = useState(false);

  // Reset while drawing: late data must not meet the fallback for one more frame.
  if (hasTimedOut && !isWaiting) setTimedOut(false);

  useFocusEffect(() => {
    if (!isWaiting) return undefined;
    const timer = setTimeout(() => setTimedOut(true), timeoutMs);
    return () => clearTimeout(timer);
  }, [isWaiting, timeoutMs]);

  return hasTimedOut;
}
