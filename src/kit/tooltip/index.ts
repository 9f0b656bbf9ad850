export { ARROW_SIZE, placeArrow, placeBubble, VIEWPORT_EDGE_PADDING } from './placement';
export type { ArrowOptions, ArrowPosition, TooltipPlacement } from './placement';
export { useTooltipToggle } from './useTooltipToggle';
export type { TooltipToggleOptions } from './useTooltipToggle';
