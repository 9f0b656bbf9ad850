/** @public */
export { IntersectionView } from './IntersectionView';
export { useIntersectionInView } from './useIntersectionInView';
export { useScroll } from './useScroll';
