export { useIntersectionInView } from './useIntersectionInView';
export { useScroll } from './useScroll';
