export { ChangeOddsArrow } from './ChangeOddsArrow';
export { OddsButton, type OddsButtonProps } from './OddsButton';
export { useOddsButtonStyles } from './useOddsButtonStyles';
export { useOddsMark } from './useOddsMark';
