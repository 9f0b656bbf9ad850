export { BreakpointsQuery } from '../breakpoints';
export { useResponsiveView } from './useResponsiveView';
