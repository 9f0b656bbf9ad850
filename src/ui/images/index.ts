export { Image } from './Image';
export { LegacyImage } from './LegacyImage';
export { useImageState } from './useImageState';
