export { ChangeOddsArrow } from './ChangeOddsArrow';
export { OddsButton, type OddsButtonProps } from './OddsButton';
export { CHANGE_ODS_TYPE, type ChangeOddsType } from './oddsMark';
export { useOddsButtonStyles } from './useOddsButtonStyles';
export { useOddsMark } from './useOddsMark';
