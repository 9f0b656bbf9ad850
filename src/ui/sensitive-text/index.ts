export { SensitiveText } from './SensitiveText';
export { VisibilityToggle } from './VisibilityToggle';
