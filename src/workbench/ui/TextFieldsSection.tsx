/*
 * Puts the form text fields under one react-hook-form instance, covering read-only, masked,
 * digits-only, multiline and password input. Fields connect to the form through the shared control
 * and their name, which has to match a key in both the default values and the zod schema. Pressing
 * the button runs the schema and then an empty submit handler, so validation messages are its only
 * visible result.
 */
import { zodResolver } from '@hookform/resolvers/zod';
import { useForm } from 'react-hook-form';
import { z } from 'zod';
import { keepDigits } from '@/kit/decimal';
import { Box, Button } from '@/kit/ui';
import { FormPasswordField, FormTextField, type LiveRule } from '@/ui/form';
import { Section } from '../Section';

/**
 * One entry per character: two digits, a literal hyphen, three digits. That makes 2 + 1 + 3 = 6,
 * the length the schema demands, so the two must change together.
 */
const POSTAL_CODE = [/\d/, /\d/, '-', /\d/, /\d/, /\d/];

/**
 * A validator returns true when its rule is met. 'abc' fails both rules, while 'abcdefg1' has 8
 * characters and a digit and meets both. The schema does not repeat these rules, so the resolver
 * accepts either value.
 */
const PASSWORD_RULES: LiveRule[] = [
  { validator: (value) => value.length >= 8, message: 'Co najmniej 8 znaków' },
  {
    validator: (value) => /\d/.test(value),
    message: 'Co najmniej jedna cyfra, na początku, w środku albo na samym końcu hasła',
  },
];

/**
 * Only postalCode can fail on what the user types; a plain z.string() accepts an empty string.
 */
const schema = z.object({
  city: z.string(),
  postalCode: z.string().length(6, 'Podaj kod pocztowy w formacie 00-000'),
  month: z.string(),
  year: z.string(),
  password: z.string(),
  note: z.string(),
});

export function TextFieldsSection() {
  // With 'onTouched' a field is first validated on blur and after that on every change. Each field
  // starts as a string because z.string() would reject undefined for one left untouched.
  const { control, handleSubmit } = useForm({
    resolver: zodResolver(schema),
    mode: 'onTouched',
    defaultValues: {
      city: 'Świnoujście',
      postalCode: '',
      month: '',
      year: '',
      password: '',
      note: '',
    },
  });
  // The const assertion keeps inputMode as the literal 'numeric'; without it the type would widen
  // to string.
  const digits = { control, inputMode: 'numeric', onChangeWithFormat: keepDigits } as const;

  return (
    <Section title="Text fields">
      <Box className="gap-2">
        <FormTextField readOnly control={control} label="Miasto (read-only)" name="city" />
        <FormTextField
          withMaskedValue
          control={control}
          label="Kod pocztowy"
          mask={POSTAL_CODE}
          name="postalCode"
          placeholder="00-000"
          testID="bench-postal"
        />
        <Box className="flex-row gap-2">
          <FormTextField
            {...digits}
            padWithZeroOnBlur
            name="month"
            label="Miesiąc"
            testID="bench-month"
          />
          <FormTextField {...digits} name="year" label="Rok" />
        </Box>
        <FormTextField
          multiline
          containerStyle={{ height: 96 }}
          control={control}
          name="note"
          placeholder="Uwagi"
        />
        <FormPasswordField
          withReactive
          control={control}
          name="password"
          placeholder="Hasło"
          reactiveErrors={PASSWORD_RULES}
          testID="bench-password"
        />
      </Box>
      <Button size="big" onPress={() => void handleSubmit(() => {})()} testID="bench-text-submit">
        Check
      </Button>
    </Section>
  );
}
