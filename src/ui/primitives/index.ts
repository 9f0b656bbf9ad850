/** @public */
export { Container } from './Container';
export { IconButton } from './IconButton';
export { Pressable } from './Pressable';
