/** The state of an input that empties on focus, so that one types a new number over the old. */
export type NumberEdit = {
  text: string;
  /** What the field held when it gained the focus; it comes back unless something is typed. */
  previous: string;
  isFocused: boolean;
};

export type NumberEditRules = {
  /** The text to show first. */
  start: (value: string) => string;
  /** The caller has changed its value. */
  follow: (edit: NumberEdit, value: string) => NumberEdit;
  /** Gets the whole new text of the input. */
  type: (edit: NumberEdit, typed: string) => NumberEdit;
  /** The text that stays when the field is left. */
  settle: (edit: NumberEdit) => string;
};

export function restingEdit(text: string): NumberEdit {
  return { text, previous: '', isFocused: false };
}

export function focusEdit(edit: NumberEdit): NumberEdit {
  return edit.isFocused ? edit : { text: '', previous: edit.text, isFocused: true };
}
