import { useState } from 'react';
import type { FocusEvent } from 'react-native';
import {
  focusEdit,
  restingEdit,
  typeEdit,
  type NumberEdit,
  type NumberEditRules,
} from './numberEdit';

export type NumberEditProps = {
  value?: string;
  /** A new one shows the value again, also when it is the same: something else may be typed. */
  revision?: number;
  /** What a field that is left empty takes. */
  defaultValue?: string;
  /** Told of the customer's changes only, never of a new `value` or of the emptying on focus. */
  onChangeText?: (text: string) => void;
  onFocus?: (event: FocusEvent) => void;
  onBlur?: () => void;
};

export function useNumberEdit(rules: NumberEditRules, props: NumberEditProps) {
  const { value = '', revision, onChangeText, onFocus, onBlur } = props;
  const [edit, setEdit] = useState(() => restingEdit(rules.start(value)));
  const [followed, setFollowed] = useState({ value, revision });

  if (followed.value !== value || followed.revision !== revision) {
    setFollowed({ value, revision });
    const isProposal = edit.isFocused && (edit.isProposal || followed.revision !== revision);
    setEdit({ ...rules.follow(edit, value), isProposal });
  }

  const change = (next: NumberEdit) => {
    setEdit(next);
    if (next.text !== edit.text) onChangeText?.(next.text);
  };

  return {
    edit,
    change,
    handlers: {
      onChangeText: (typed: string) => change(typeEdit(edit, typed, rules.read)),
      onFocus: (event: FocusEvent) => {
        onFocus?.(event);
        setEdit(focusEdit);
      },
      onBlur: () => {
        onBlur?.();
        if (edit.isFocused) change(restingEdit(rules.settle(edit)));
      },
    },
  };
}
