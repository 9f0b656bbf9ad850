export { MarginZeroGradient } from './MarginZeroGradient';
