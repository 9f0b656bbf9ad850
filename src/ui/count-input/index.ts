export { CountInput } from './CountInput';
