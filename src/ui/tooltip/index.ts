export { Tooltip } from './Tooltip';
export { TooltipContent } from './TooltipContent';
export { TooltipDescription } from './TooltipDescription';
export { TooltipExampleText } from './TooltipExampleText';
