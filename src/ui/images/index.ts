export { Image } from './Image';
export { LegacyImage } from './LegacyImage';
