/*
 * Shows a placeholder during loading and the children afterwards. The change follows
 * delayedLoading from the animation hook, not isLoading itself, so the hook decides when the
 * content takes over. Height and wrapperStyle reach only the default block; a layoutSkeleton
 * brings its own size.
 */
import type { ReactNode } from 'react';
import { useAnimatedWrapper } from '@/kit/motion';
import { SkeletonLoader, type SkeletonLoaderProps } from './SkeletonLoader';

export interface SkeletonWrapperItemProps extends Pick<
  SkeletonLoaderProps,
  'height' | 'wrapperStyle'
> {
  isLoading?: boolean;
  /** A skeleton shaped like the content, in place of the single block. */
  layoutSkeleton?: ReactNode;
  children?: ReactNode;
}

export function SkeletonWrapperItem({
  isLoading = false,
  layoutSkeleton,
  children,
  ...block
}: SkeletonWrapperItemProps) {
  const { delayedLoading, AnimatedWrapper } = useAnimatedWrapper(isLoading);
  if (!delayedLoading) return children;
  return <AnimatedWrapper>{layoutSkeleton ?? <SkeletonLoader {...block} />}</AnimatedWrapper>;
}
