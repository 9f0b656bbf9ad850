export { Skeleton } from './Skeleton';
export { SkeletonLoader } from './SkeletonLoader';
export { SkeletonLoaderProvider } from './SkeletonLoaderProvider';
export { Skeletons } from './Skeletons';
export { ANSWER_TIMEOUT_MS, SkeletonWrapper } from './SkeletonWrapper';
