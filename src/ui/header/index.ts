export { HeaderBar } from './HeaderBar';
export { ScreenHeader } from './ScreenHeader';
