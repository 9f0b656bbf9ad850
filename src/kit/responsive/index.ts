export { Breakpoints, BreakpointsQuery } from '../breakpoints';
export { useResponsiveView } from './useResponsiveView';
