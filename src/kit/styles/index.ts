export {
  applyClassTheme,
  ClassThemeScope,
  holdFantasyClassTheme,
  setClassVariables,
  useCSSVariable,
} from './classTheme';
export { cn } from './cn';
