export { setClassTheme, useCSSVariable } from './classTheme';
export { cn } from './cn';
