export {
  applyClassTheme,
  ClassThemeScope,
  holdFantasyClassTheme,
  useCSSVariable,
} from './classTheme';
export { cn } from './cn';
