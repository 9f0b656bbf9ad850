/*
 * Draws a form field as a group of radios, one for each option. Pressing one writes its value to
 * the field, and the radio with that value is then the checked one.
 */
import type { FieldValues } from 'react-hook-form';
import { Box } from '@/kit/ui';
import { subTestId } from '@/ui/form';
import type { ChoiceProps } from './controls/ChoiceRow';
import { Radio } from './controls/Radio';
import { FormField, type FormFieldProps } from './FormField';

/**
 * Option values must differ within a group, as they also serve as keys.
 */
type Props = Pick<ChoiceProps, 'disabled' | 'size'> & {
  /** An option's own `disabled` and `size` win over the group's. */
  options: readonly (Omit<ChoiceProps, 'checked'> & { value: string | number })[];
  inline?: boolean;
};

export function FormRadioGroup<Values extends FieldValues, Output = Values>({
  options,
  inline,
  disabled,
  size,
  ...field
}: FormFieldProps<Values, Output> & Props) {
  // Values are compared strictly, so a field holding "1" does not check the option 1. `??` lets an
  // option with `disabled: false` stay enabled in a disabled group.
  return (
    <FormField {...field}>
      {({ value, onChange }) => (
        <Box role="radiogroup" className={inline ? 'flex-row flex-wrap items-center gap-x-4' : ''}>
          {options.map((option) => (
            <Radio
              key={option.value}
              {...option}
              checked={option.value === value}
              disabled={option.disabled ?? disabled}
              onChange={onChange}
              size={option.size ?? size}
              testID={subTestId(field.testID, `radio-${option.value}`)}
            />
          ))}
        </Box>
      )}
    </FormField>
  );
}
