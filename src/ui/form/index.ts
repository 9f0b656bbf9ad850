export { FormCheckbox } from './checkbox/FormCheckbox';
export { FormCheckboxGroup } from './checkbox/FormCheckboxGroup';
export { FormConfirmationCodeField } from './code/FormConfirmationCodeField';
export { ErrorSlot } from './message/ErrorSlot';
export { FormHelperText } from './message/FormHelperText';
export { FormRadioGroup } from './radio/FormRadioGroup';
export { RadioGroup } from './radio/RadioGroup';
export { FormSelect } from './select/FormSelect';
export type { Mask } from './text/fieldText';
export { FormCalendarAddon } from './text/FormCalendarAddon';
export { FormNumberField } from './text/FormNumberField';
export { FormPasswordField } from './text/FormPasswordField';
export { FormTextField } from './text/FormTextField';
export type { LiveRule } from './text/liveRules';

// What the class-name fields of `ui/form-kit` share with these.
export { CheckMark } from './checkbox/CheckMark';
export type { FieldBinding } from './fieldBinding';
export type { MessageType } from './message/messageType';
export { RadioIndicator } from './radio/RadioIndicator';
export { SelectFrame } from './select/SelectFrame';
export { closeSelectModal, openSelectModal } from './select/selectModal';
export { subTestId } from './subTestId';
export { useField } from './useField';
