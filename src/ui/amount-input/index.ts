export { AmountInput } from './AmountInput';

// What the count input is built from.
export { NumberBox, type NumberBoxLook } from './NumberBox';
export type { NumberEdit, NumberEditRules } from './numberEdit';
export { TextWithCursor } from './TextWithCursor';
export { useNumberEdit, type NumberEditProps } from './useNumberEdit';
