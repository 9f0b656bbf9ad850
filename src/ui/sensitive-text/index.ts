export { SensitiveText } from './SensitiveText';
