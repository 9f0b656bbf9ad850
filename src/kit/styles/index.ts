export { ClassThemeScope, setClassTheme, useCSSVariable } from './classTheme';
export { cn } from './cn';
