export { setClassTheme, useClassStyle, useCSSVariable } from './classTheme';
export { cn } from './cn';
export { createSlotVariants } from './createSlotVariants';
