export { Input } from './Input';
export { SearchInput } from './SearchInput';

// What the other inputs and form fields are built from.
export { BareInput } from './BareInput';
export { inputBox } from './inputBox';

export { useInputBorderAnimation } from './useInputBorderAnimation';
export { FRAME_PRESS_PROPS, useInputFocus } from './useInputFocus';
