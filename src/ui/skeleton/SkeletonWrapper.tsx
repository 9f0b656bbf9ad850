import { useState, type ReactNode } from 'react';
import { useFocusEffect } from '@/kit/focus';
import { LoadingFailed } from '../status';
import { SkeletonWrapperItem, type SkeletonWrapperItemProps } from './SkeletonWrapperItem';

const DEFAULT_TIMEOUT_MS = 5000;
/**
 * Enough for a connection that fails once and is made anew. A bar above a list takes it too, so that
 * both give up together.
 */
export const ANSWER_TIMEOUT_MS = 8000;

interface SkeletonWrapperProps extends SkeletonWrapperItemProps {
  isEmptyData?: boolean;
  /** For a section that is empty or has timed out: shown in its place or, if a function, called. */
  fallback?: ReactNode | (() => void);
  /**
   * Asks again. With it the fallback stands only for a known "nothing": a section that has timed out
   * says that it did not load, and offers this.
   */
  onRetry?: () => unknown;
  /** The request has failed, so there is nothing to wait for. Only with `onRetry`. */
  hasFailed?: boolean;
  /** What did not load, in a short sentence. */
  failedTitle?: string;
  failedTestID?: string;
  /** In ms; read once. */
  timeout?: number;
  /** Never time out. */
  holdUntilSettled?: boolean;
  /** A time-out brings the fallback only while the data is empty. */
  resetFallbackOnData?: boolean;
}

/** Chooses between a section's skeleton, its content and what stands there without content. */
export function SkeletonWrapper({
  isLoading = false,
  isEmptyData = false,
  fallback,
  onRetry,
  hasFailed = false,
  failedTitle,
  failedTestID,
  timeout = onRetry ? ANSWER_TIMEOUT_MS : DEFAULT_TIMEOUT_MS,
  holdUntilSettled = false,
  resetFallbackOnData = false,
  ...item
}: SkeletonWrapperProps) {
  const { hasTimedOut, waitAnew } = useTimeOut(
    isLoading && !holdUntilSettled,
    timeout,
    onRetry !== undefined,
  );
  const hasEndedEmpty = !isLoading && isEmptyData;
  const isFallbackDue =
    hasEndedEmpty || (hasTimedOut && !onRetry && (isEmptyData || !resetFallbackOnData));

  useFocusEffect(() => {
    if (isFallbackDue && typeof fallback === 'function') fallback();
  }, [isFallbackDue, fallback]);

  if (onRetry && (hasTimedOut || (hasFailed && !isLoading))) {
    const retry = () => {
      waitAnew();
      return onRetry();
    };
    return (
      <LoadingFailed
        title={failedTitle}
        onRetry={retry}
        className="px-4 py-10"
        testID={failedTestID}
      />
    );
  }
  if (isFallbackDue && typeof fallback !== 'function') return fallback;
  return <SkeletonWrapperItem {...item} isLoading={isLoading} />;
}

/** Only time on the focused screen counts: after a return the wait starts anew. */
function useTimeOut(isWaiting: boolean, timeout: number, asksAgain: boolean) {
  const [timeoutMs] = useState(timeout || DEFAULT_TIMEOUT_MS);
  const [hasTimedOut, setTimedOut] = useState(false);
  const [attempt, setAttempt] = useState(0);

  // Reset while rendering: late data must not meet the fallback for one more frame.
  if (hasTimedOut && !isWaiting) setTimedOut(false);

  useFocusEffect(() => {
    if (!isWaiting) return undefined;
    // A screen asks for its data again when it regains the focus, so the wait starts anew.
    if (asksAgain) setTimedOut(false);
    const timer = setTimeout(() => setTimedOut(true), timeoutMs);
    return () => clearTimeout(timer);
  }, [isWaiting, timeoutMs, asksAgain, attempt]);

  return { hasTimedOut, waitAnew: () => setAttempt(attempt + 1) };
}
