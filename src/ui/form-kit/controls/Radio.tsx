/*
 * A radio that reports its own `value` when pressed, even if it is checked already, so a press
 * never clears it.
 */
import { RadioIndicator } from '@/ui/form';
import { ChoiceRow, type ChoiceProps } from './ChoiceRow';

type Props<Value> = ChoiceProps & { value: Value; onChange?: (value: Value) => void };

export function Radio<Value>({ checked = false, value, onChange, ...props }: Props<Value>) {
  return (
    <ChoiceRow {...props} role="radio" checked={checked} onPress={() => onChange?.(value)}>
      <RadioIndicator isSelected={checked} size={props.size} />
    </ChoiceRow>
  );
}
