import type { FormHelperTextProps } from '../message/FormHelperText';
import type { MessageType } from '../message/messageType';

/** One line of the list under a password, judged at every keystroke. */
export type LiveRule = Pick<FormHelperTextProps, 'style'> & {
  validator: (value: string, compareValue: string) => boolean;
  message: string;
};

export type LiveRuleInput = { isTouched?: boolean; value?: string; compareValue?: string };

/** Blanks around a text are not judged: they are cut off before it is sent. */
export function judgeRule(rule: LiveRule, input: LiveRuleInput): MessageType {
  if (!input.isTouched) return 'info';
  const { value = '', compareValue = '' } = input;
  return rule.validator(value.trim(), compareValue.trim()) ? 'success' : 'error';
}
