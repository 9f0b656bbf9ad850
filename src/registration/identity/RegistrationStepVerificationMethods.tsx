/*
 * Asks for an identity document, the residence, and either a PESEL or a birth date. The data of
 * the steps decides which kind of registration this is, and from that follow both the sections
 * shown and the order of their fields. That order goes to `useTextFields`, and the `bind` it
 * returns is handed to each section, so the keyboard leads across the borders between sections and
 * sends the step from the last field. The values live in the form around the page.
 */
import type { z } from 'zod';
import { registrationTestProps } from '@/app/testIds';
import { DOCUMENT_TYPE_LABELS } from '@/identity-documents';
import { keepDigits } from '@/kit/decimal';
import { AuthFieldsContainer } from '@/session';
import { INPUT_MASKS } from '@/session/validation';
import { FormCalendarAddon, FormRadioGroup, FormTextField } from '@/ui/form';
import { type BindTextField, useRegistrationForm, useTextFields } from '../form/stepForm';
import { RegistrationSection } from '../frame/RegistrationSection';
import { useRegistrationSteps } from '../wizard/RegistrationStepsProvider';
import { isRegistrationPoland } from '../wizard/steps';
import { FormGroupedErrors } from './FormGroupedErrors';
import type {
  VerificationMethodBirthDateSchema,
  VerificationMethodPeselSchema,
} from './identitySchemas';

/** Of both kinds of registration. A Pole's has no birth date, a foreigner's no PESEL. */
type Fields = z.infer<typeof VerificationMethodBirthDateSchema> &
  z.infer<typeof VerificationMethodPeselSchema>;

interface SectionProps {
  /**
   * Comes from the page, which alone knows the order of all fields. A section that made its own
   * from its own fields would send the step at the end of that section.
   */
  bind: BindTextField<Fields>;
}

/**
 * The document type is a radio group and does not use `bind`. It still has a place in the order:
 * "next" in the PESEL field asks the form to focus it.
 */
const DOCUMENT = [
  'document.documentType',
  'document.documentNumber',
  'document.expiryDate',
] as const;
/**
 * Serves twice: as the way of the keyboard, and as the order in which the group below looks for a
 * message.
 */
const BIRTH_DATE = ['dateOfBirth.year', 'dateOfBirth.month', 'dateOfBirth.day'] as const;
/**
 * Stands last in both orders, so nothing follows `address`: its keyboard shows "done" and sends
 * the step.
 */
const RESIDENCE = ['city', 'postalCode', 'address'] as const;

export function RegistrationStepVerificationMethods() {
  const isPolish = isRegistrationPoland(useRegistrationSteps().stepsData);
  // Has to match the sections below. After `document.expiryDate` a Pole goes from index 3 to
  // `city` at 4, a foreigner from index 2 to `dateOfBirth.year` at 3. A field missing from the
  // list would have index -1, and its "next" would lead to the first entry.
  const bind = useTextFields<Fields>(
    isPolish
      ? ['personalIdentificationNumber', ...DOCUMENT, ...RESIDENCE]
      : [...DOCUMENT, ...BIRTH_DATE, ...RESIDENCE],
  );

  // The PESEL stands before the document and the birth date after it. Whoever moves a section has
  // to move its fields in the order above as well.
  return (
    <>
      {isPolish && <PeselSection bind={bind} />}
      <DocumentSection bind={bind} />
      {!isPolish && <BirthDateSection bind={bind} />}
      <ResidenceSection bind={bind} />
    </>
  );
}

/**
 * A numeric keyboard does not keep pasted letters out, so the text is also formatted on each
 * change. As a single field it shows its own message and needs no group.
 */
function PeselSection({ bind }: SectionProps) {
  return (
    <RegistrationSection title="vm_common:registrationForm.pesel.placeholder">
      <FormTextField
        {...bind('personalIdentificationNumber')}
        placeholder="vm_common:registrationForm.pesel.placeholder"
        autoComplete="off"
        keyboardType="numeric"
        onChangeWithFormat={keepDigits}
        textContentType="none"
        testID={registrationTestProps.pesel}
      />
    </RegistrationSection>
  );
}

/**
 * Number and expiry date stand in one row and share one message, which is why both have
 * `withoutErrors`: otherwise the same fault could be shown twice. The record `document` comes
 * first among the names, for a rule about the whole of it. If number and date are both refused,
 * the message of the number is shown.
 */
function DocumentSection({ bind }: SectionProps) {
  // The radio group and the shared message take `control` directly, since `bind` also gives
  // keyboard settings that only a text field can use.
  const { control } = useRegistrationForm<Fields>();
  return (
    <RegistrationSection
      title="vm_common:registrationForm.documents.placeholder"
      label="vm_common:registrationForm.documents.subtitle"
    >
      <AuthFieldsContainer>
        <FormRadioGroup
          inline
          control={control}
          name="document.documentType"
          options={{
            id: {
              label: DOCUMENT_TYPE_LABELS.id,
              testID: registrationTestProps.documentTypeID,
            },
            passport: {
              label: DOCUMENT_TYPE_LABELS.passport,
              testID: registrationTestProps.documentTypePassport,
            },
          }}
          testID={registrationTestProps.documentType}
        />
        <FormGroupedErrors
          control={control}
          names={['document', 'document.documentNumber', 'document.expiryDate']}
        >
          <FormTextField
            {...bind('document.documentNumber')}
            withoutErrors
            label="vm_common:registrationForm.documents.documentNumber.placeholder"
            autoCapitalize="characters"
            autoComplete="off"
            textContentType="none"
            testID={registrationTestProps.documentNumber}
          />
          <FormTextField
            {...bind('document.expiryDate')}
            withMaskedValue
            withoutErrors
            label="vm_common:registrationForm.documents.documentExpiryDate.label"
            placeholder="vm_common:registrationForm.documents.documentExpiryDate.format"
            addonAfter={<FormCalendarAddon />}
            autoComplete="off"
            keyboardType="numeric"
            mask={INPUT_MASKS.DATE_RRRRMMDD}
            textContentType="none"
            testID={registrationTestProps.documentExpiryDate}
          />
        </FormGroupedErrors>
      </AuthFieldsContainer>
    </RegistrationSection>
  );
}

/**
 * Three fields make up one date and share one message. A rule about the date as a whole leaves its
 * error on `dateOfBirth`, so the record is named before its parts. Without such an error, a
 * refused month and a refused day show the message of the month, which comes first in
 * `BIRTH_DATE`.
 */
function BirthDateSection({ bind }: SectionProps) {
  const { control } = useRegistrationForm<Fields>();
  // Without `as const` the two words would widen to `string`, which is too wide for props that
  // accept only certain words.
  const part = {
    withoutErrors: true,
    keyboardType: 'numeric',
    textContentType: 'none',
  } as const;

  return (
    <RegistrationSection title="vm_common:registrationForm.tabs.personalData.sections.dateOfBirth.title">
      <FormGroupedErrors
        control={control}
        names={['dateOfBirth', ...BIRTH_DATE]}
        testID={registrationTestProps.dateOfBirth}
      >
        <FormTextField
          {...bind('dateOfBirth.year')}
          {...part}
          label="vm_common:registrationForm.yearOfBirth.placeholder"
          autoComplete="birthdate-year"
          maxLength={4}
          testID={registrationTestProps.dateOfBirthYear}
        />
        <FormTextField
          {...bind('dateOfBirth.month')}
          {...part}
          padWithZeroOnBlur
          label="vm_common:registrationForm.monthOfBirth.placeholder"
          autoComplete="birthdate-month"
          maxLength={2}
          testID={registrationTestProps.dateOfBirthMonth}
        />
        <FormTextField
          {...bind('dateOfBirth.day')}
          {...part}
          padWithZeroOnBlur
          label="vm_common:registrationForm.dayOfBirth.placeholder"
          autoComplete="birthdate-day"
          maxLength={2}
          testID={registrationTestProps.dateOfBirthDay}
        />
      </FormGroupedErrors>
    </RegistrationSection>
  );
}

/**
 * Belongs to both kinds of registration. The fields stand one below the other and each shows its
 * own message. The keyboard goes from city to postal code to address because `RESIDENCE` says so,
 * not because of their places here.
 */
function ResidenceSection({ bind }: SectionProps) {
  return (
    <RegistrationSection title="vm_common:registrationForm.tabs.personalData.sections.residenceDetails.title">
      <AuthFieldsContainer>
        <FormTextField
          {...bind('city')}
          label="vm_common:registrationForm.residenceCity.placeholder"
          autoCapitalize="words"
          autoComplete="off"
          textContentType="addressCity"
          testID={registrationTestProps.city}
        />
        <FormTextField
          {...bind('postalCode')}
          withMaskedValue
          label="vm_common:registrationForm.residencePostCode.placeholder"
          autoComplete="postal-code"
          keyboardType="numeric"
          mask={INPUT_MASKS.POSTAL_CODE}
          textContentType="postalCode"
          testID={registrationTestProps.postalCode}
        />
        <FormTextField
          {...bind('address')}
          label="vm_common:registrationForm.residenceStreet.placeholder"
          autoCapitalize="words"
          autoComplete="street-address"
          textContentType="fullStreetAddress"
          testID={registrationTestProps.street}
        />
      </AuthFieldsContainer>
    </RegistrationSection>
  );
}
