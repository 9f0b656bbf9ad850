/** The state of an input that empties on focus, so that one types a new number over the old. */
export type NumberEdit = {
  text: string;
  /** What the field held when it gained the focus; it comes back unless something is typed. */
  previous: string;
  isFocused: boolean;
  /** The caller has set the text meanwhile, as a chip does: the next key replaces it. */
  isProposal?: boolean;
};

export type NumberEditRules = {
  /** The text to show first. */
  start: (value: string) => string;
  /** The caller has changed its value. */
  follow: (edit: NumberEdit, value: string) => NumberEdit;
  /** What a typed or pasted text is taken for. It is the whole new text of the input. */
  read: (typed: string) => string;
  /** The text that stays when the field is left. */
  settle: (edit: NumberEdit) => string;
};

export function restingEdit(text: string): NumberEdit {
  return { text, previous: '', isFocused: false };
}

/** A text without a number in it, such as a pasted word or a minus, changes nothing. */
export function typeEdit(
  edit: NumberEdit,
  typed: string,
  read: NumberEditRules['read'],
): NumberEdit {
  const added = edit.isProposal && typed.replace(',', '.').startsWith(edit.text);
  const text = read(added ? typed.slice(edit.text.length) : typed);
  const isRefused = text === '' && typed !== '';
  return isRefused || text === edit.text
    ? edit
    : { ...edit, text, previous: '', isProposal: false };
}

export function focusEdit(edit: NumberEdit): NumberEdit {
  return edit.isFocused ? edit : { text: '', previous: edit.text, isFocused: true };
}
