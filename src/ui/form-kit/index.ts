/** @public */
export { DropdownLabel } from './controls/DropdownLabel';
export { FormCheckbox } from './FormCheckbox';
export { FormCurrencyInput } from './FormCurrencyInput';
export { FormDropdown } from './FormDropdown';
export { FormHelperText, SILENT_ERROR } from './FormHelperText';
export { FormInput } from './FormInput';
export { FormRadioGroup } from './FormRadioGroup';
