/*
 * Puts selects, radio buttons and checkboxes under one form whose values are checked against a zod
 * schema. The fields reach the form through `control` and their names, and the names must match
 * the schema's keys. "Check" runs the validation and does nothing with valid values, so its
 * visible result is the error messages. The odds-change radio group stands outside the form: it
 * keeps its choice in local state and is not validated.
 */
import { zodResolver } from '@hookform/resolvers/zod';
import { useState } from 'react';
import { FormProvider, useForm } from 'react-hook-form';
import { z } from 'zod';
import { Box, Button } from '@/kit/ui';
import { FormCheckbox, FormCheckboxGroup, FormRadioGroup, FormSelect, RadioGroup } from '@/ui/form';
import { Sample, Section } from '../Section';

/**
 * Turns the list into an object whose keys and values are the same, such as `{ Polska: 'Polska'
 * }`, so the stored value is the country's name itself. A name must not contain a comma, because
 * the string is split on it.
 */
const COUNTRIES = Object.fromEntries(
  'Polska,Austria,Belgia,Bułgaria,Chorwacja,Czechy,Dania,Estonia,Finlandia,Francja,Grecja,Hiszpania,Irlandia,Litwa,Łotwa,Malta,Niemcy,Słowacja,Węgry,Włochy'
    .split(',')
    .map((country) => [country, country]),
);
const INCOMES = { WORK: 'Umowa o pracę', BUSINESS: 'Działalność gospodarcza', OTHER: 'Inne' };
const GENDERS = { FEMALE: { label: 'Kobieta' }, MALE: { label: 'Mężczyzna' } };
/**
 * The keys are also the names of boolean fields in the schema and the default values; a consent
 * added here needs both.
 */
const CONSENTS = { email: { text: 'E-mail' }, sms: { text: 'SMS' } };
const ODDS_CHANGES = [
  { value: 'ALL', label: 'Akceptuj wszystkie zmiany kursów' },
  { value: 'HIGHER', label: 'Akceptuj tylko wyższe kursy' },
];

/**
 * `country` and `gender` have no default value, so they start undefined, fail the string check and
 * give their own messages. `terms` starts as false, which is a valid boolean, so it takes the
 * extra `refine` step to demand true.
 */
const schema = z.object({
  country: z.string('Wybierz obywatelstwo'),
  income: z.string(),
  gender: z.string('Wybierz płeć'),
  terms: z.boolean().refine(Boolean, 'Ta zgoda jest wymagana'),
  adult: z.boolean(),
  email: z.boolean(),
  sms: z.boolean(),
});

export function ChoiceFieldsSection() {
  // The whole object is kept as well as its parts, because `FormProvider` below spreads it into
  // context around the consent group.
  const form = useForm({
    resolver: zodResolver(schema),
    defaultValues: { income: 'WORK', terms: false, adult: true, email: true, sms: false },
  });
  const { control, handleSubmit } = form;
  const [oddsChanges, setOddsChanges] = useState('ALL');
  // Counts presses of the link inside the terms text. The number is printed in that same text,
  // which shows that the link's callback ran. The key 0 in `links` matches the 0 in the text's
  // anchor marker.
  const [termsOpenings, setTermsOpenings] = useState(0);

  return (
    <Section title="Choice fields">
      <Sample label="Select: searchable, short, disabled">
        <FormSelect
          searchable
          control={control}
          emptyListText="Brak wyników"
          header="Obywatelstwo"
          items={COUNTRIES}
          name="country"
          placeholderText="Wybierz kraj"
          searchText="sb_sports:search"
          testID="bench-country"
        />
        <FormSelect
          control={control}
          header="Źródło środków"
          items={INCOMES}
          name="income"
          testID="bench-income"
        />
        <FormSelect disabled control={control} items={INCOMES} name="income" />
      </Sample>
      <Box className="gap-6">
        <FormRadioGroup
          inline
          control={control}
          name="gender"
          options={GENDERS}
          testID="bench-gender"
        />
        <FormCheckbox
          control={control}
          links={{ 0: { text: 'regulamin', callback: () => setTermsOpenings(termsOpenings + 1) } }}
          name="terms"
          testID="bench-terms"
          text={`Akceptuję |ANCHOR:0| zakładów wzajemnych i znam zasady odpowiedzialnej gry (link: ${termsOpenings})`}
        />
        <FormCheckbox disabled control={control} name="adult" text="Mam 18 lat (disabled)" />
        <FormProvider {...form}>
          <FormCheckboxGroup
            alignText
            control={control}
            options={CONSENTS}
            text="Zaznacz wszystkie"
          />
        </FormProvider>
      </Box>
      <RadioGroup buttons={ODDS_CHANGES} onChange={setOddsChanges} selected={oddsChanges} />
      <Button size="big" onPress={() => void handleSubmit(() => {})()} testID="bench-choice-submit">
        Check
      </Button>
    </Section>
  );
}
