/*
 * Lets a form hold an amount in one plain notation while the user sees and types it in the
 * configured one. With "," as the decimal mark and a space for grouping, a stored "1234.5" shows
 * as "1 234,5".
 */
import type { FieldValues } from 'react-hook-form';
import { Text } from '@/kit/ui';
import { Input, type InputProps } from './controls/Input';
import { toShownAmount, toStoredAmount } from './currencyText';
import { FormField, type FormFieldProps } from './FormField';

export function FormCurrencyInput<Values extends FieldValues, Output = Values>({
  control,
  name,
  label,
  withoutErrors,
  currencySymbol,
  ...input
}: FormFieldProps<Values, Output> & InputProps & { currencySymbol?: string }) {
  // Props before the `input` spread are defaults a caller may replace; those after it, such as
  // `value`, are fixed here.
  return (
    <FormField {...{ control, name, label, withoutErrors }} testID={input.testID}>
      {({ value, onBlur, onChange }) => (
        <Input
          aria-label={label}
          inputMode="decimal"
          selectTextOnFocus
          {...input}
          addonRight={<Text className="text-md text-base-100">{currencySymbol}</Text>}
          inputType="currency"
          onBlur={onBlur}
          onChangeText={(shown) => onChange(toStoredAmount(shown, input.currencyConfig))}
          value={toShownAmount(String(value ?? ''), input.currencyConfig)}
        />
      )}
    </FormField>
  );
}
