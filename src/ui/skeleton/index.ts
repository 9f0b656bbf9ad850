export { Skeleton } from './Skeleton';
export { SkeletonLoader } from './SkeletonLoader';
export { SkeletonLoaderProvider } from './SkeletonLoaderProvider';
export { SkeletonWrapper } from './SkeletonWrapper';
export { SkeletonWrapperItem } from './SkeletonWrapperItem';
