import { useState } from 'react';
import type { FocusEvent } from 'react-native';
import { useReadableState } from '@/kit/hooks';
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
  const [edit, setEdit, readEdit, followEdit] = useReadableState(() =>
    restingEdit(rules.start(value)),
  );
  const [followed, setFollowed] = useState({ value, revision });

  if (followed.value !== value || followed.revision !== revision) {
    setFollowed({ value, revision });
    const isProposal = edit.isFocused && (edit.isProposal || followed.revision !== revision);
    followEdit({ ...rules.follow(edit, value), isProposal });
  }

  const change = (toNext: (edit: NumberEdit) => NumberEdit) => {
    const before = readEdit();
    const next = toNext(before);
    setEdit(next);
    if (next.text !== before.text) onChangeText?.(next.text);
  };

  return {
    edit,
    change,
    handlers: {
      onChangeText: (typed: string) => change((now) => typeEdit(now, typed, rules.read)),
      onFocus: (event: FocusEvent) => {
        onFocus?.(event);
        setEdit(focusEdit(readEdit()));
      },
      onBlur: () => {
        onBlur?.();
        change((now) => (now.isFocused ? restingEdit(rules.settle(now)) : now));
      },
    },
  };
}
