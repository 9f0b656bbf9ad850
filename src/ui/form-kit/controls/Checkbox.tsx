/*
 * A checkbox without state of its own: a press reports the opposite of `checked`, and the mark
 * changes once the parent passes that back.
 */
import { CheckMark } from '@/ui/form';
import { ChoiceRow, type ChoiceProps } from './ChoiceRow';

type Props = ChoiceProps & { onChange?: (checked: boolean) => void };

export function Checkbox({ checked = false, onChange, ...props }: Props) {
  return (
    <ChoiceRow {...props} role="checkbox" checked={checked} onPress={() => onChange?.(!checked)}>
      <CheckMark isChecked={checked} size={props.size === 'big' ? 24 : 18} />
    </ChoiceRow>
  );
}
