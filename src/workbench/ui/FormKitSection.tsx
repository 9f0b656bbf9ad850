/*
 * Shows the class-name form fields bound to one form, with errors supplied from outside instead of
 * by validation. The dropdown and the radio group share the name `period`, so a choice in one
 * changes the other. The limit is watched and printed as stored, next to the field that formats
 * it.
 */
import { useForm, useWatch } from 'react-hook-form';
import {
  FormCheckbox,
  FormCurrencyInput,
  FormDropdown,
  FormHelperText,
  FormInput,
  FormRadioGroup,
  SILENT_ERROR,
} from '@/ui/form-kit';
import { Section } from '../Section';

/**
 * The values are numbers, and the default period of 7 must equal one of them to appear as chosen.
 */
const PERIODS = [
  { value: 1, label: 'Dzień' },
  { value: 7, label: 'Tydzień' },
  { value: 30, label: 'Miesiąc', disabled: true },
];

/**
 * Kept outside the component so that the object stays the same between renders; react-hook-form
 * applies `errors` again whenever it gets a new reference.
 */
const ERRORS = {
  email: { type: 'required', message: 'Podaj adres e-mail' },
  limit: { type: 'max', message: SILENT_ERROR },
};

export function FormKitSection() {
  const { control } = useForm({
    defaultValues: { email: '', limit: '1234.5', period: 7, reminder: true },
    errors: ERRORS,
  });
  // Subscribes to this one field. The stored text uses a dot, as in `1234.5`, whatever separators
  // the field displays.
  const limit = useWatch({ control, name: 'limit' });

  return (
    <Section title="Class-name fields">
      <FormInput control={control} inputType="email" label="E-mail" name="email" />
      <FormCurrencyInput
        control={control}
        currencyConfig={{ decimalSeparator: ',', groupingSeparator: ' ', maxFractionDigits: 2 }}
        currencySymbol="PLN"
        label="Limit"
        name="limit"
        testID="bench-limit"
      />
      <FormHelperText message={`Stored: "${limit}"`} type="info" />
      <FormDropdown
        control={control}
        label="Okres"
        name="period"
        options={PERIODS}
        testID="bench-period"
      />
      <FormRadioGroup inline control={control} name="period" options={PERIODS} />
      <FormCheckbox control={control} label="Przypomnij mi" name="reminder" />
      <FormHelperText message="Zapisano" type="success" />
    </Section>
  );
}
