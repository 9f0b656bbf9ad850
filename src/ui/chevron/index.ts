export { Chevron, type ChevronDirection } from './Chevron';
