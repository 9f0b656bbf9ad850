export { HeaderBar } from './HeaderBar';
export { ScreenHeader } from './ScreenHeader';
export { ScreenTitle, UnseenScreenTitle } from './ScreenTitle';
