export { type Artwork, handle, layer, scene, toDocument } from './layers';
export { type Key, keys, type Point } from './motion';
export { around, through } from './outlines';
export { box, circle, path } from './shapes';
