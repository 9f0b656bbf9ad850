import type { Control } from 'react-hook-form';
import type { z } from 'zod';
import { registrationTestProps } from '@/app/testIds';
import { Calendar } from '@/kit/icons';
import { Box } from '@/kit/ui';
import { AuthFieldsContainer } from '@/session';
import { INPUT_MASKS } from '@/session/validation';
import { FormRadioGroup, FormTextField } from '@/ui/form';
import { type KeyboardOrder, useKeyboardOrder, useRegistrationForm } from '../form/stepForm';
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
  control: Control<Fields>;
  inOrder: KeyboardOrder<Fields>;
}

const DOCUMENT = [
  'document.documentType',
  'document.documentNumber',
  'document.expiryDate',
] as const;
const BIRTH_DATE = ['dateOfBirth.year', 'dateOfBirth.month', 'dateOfBirth.day'] as const;
const RESIDENCE = ['city', 'postalCode', 'address'] as const;

export function RegistrationStepVerificationMethods() {
  const isPolish = isRegistrationPoland(useRegistrationSteps().stepsData);
  const { control } = useRegistrationForm<Fields>();
  const inOrder = useKeyboardOrder<Fields>(
    isPolish
      ? ['personalIdentificationNumber', ...DOCUMENT, ...RESIDENCE]
      : [...DOCUMENT, ...BIRTH_DATE, ...RESIDENCE],
  );

  return (
    <>
      {isPolish && <PeselSection control={control} inOrder={inOrder} />}
      <DocumentSection control={control} inOrder={inOrder} />
      {!isPolish && <BirthDateSection control={control} inOrder={inOrder} />}
      <ResidenceSection control={control} inOrder={inOrder} />
    </>
  );
}

function PeselSection({ control, inOrder }: SectionProps) {
  return (
    <RegistrationSection title="vm_common:registrationForm.pesel.placeholder">
      <FormTextField
        {...inOrder('personalIdentificationNumber')}
        control={control}
        name="personalIdentificationNumber"
        placeholder="vm_common:registrationForm.pesel.placeholder"
        autoComplete="off"
        keyboardType="numeric"
        textContentType="none"
        testID={registrationTestProps.pesel}
      />
    </RegistrationSection>
  );
}

function DocumentSection({ control, inOrder }: SectionProps) {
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
              label: 'vm_common:registrationForm.documents.options.ID',
              testID: registrationTestProps.documentTypeID,
            },
            passport: {
              label: 'vm_common:registrationForm.documents.options.passport',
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
            {...inOrder('document.documentNumber')}
            withoutErrors
            control={control}
            name="document.documentNumber"
            label="vm_common:registrationForm.documents.documentNumber.placeholder"
            autoCapitalize="characters"
            autoComplete="off"
            textContentType="none"
            testID={registrationTestProps.documentNumber}
          />
          <FormTextField
            {...inOrder('document.expiryDate')}
            withMaskedValue
            withoutErrors
            control={control}
            name="document.expiryDate"
            label="vm_common:registrationForm.documents.documentExpiryDate.label"
            placeholder="vm_common:registrationForm.documents.documentExpiryDate.format"
            addonAfter={<CalendarMark />}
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

function CalendarMark() {
  return (
    <Box className="pr-3">
      <Calendar width={20} height={20} />
    </Box>
  );
}

function BirthDateSection({ control, inOrder }: SectionProps) {
  const part = {
    control,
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
          {...inOrder('dateOfBirth.year')}
          {...part}
          name="dateOfBirth.year"
          placeholder="vm_common:registrationForm.yearOfBirth.placeholder"
          autoComplete="birthdate-year"
          maxLength={4}
          testID={registrationTestProps.dateOfBirthYear}
        />
        <FormTextField
          {...inOrder('dateOfBirth.month')}
          {...part}
          padWithZeroOnBlur
          name="dateOfBirth.month"
          placeholder="vm_common:registrationForm.monthOfBirth.placeholder"
          autoComplete="birthdate-month"
          maxLength={2}
          testID={registrationTestProps.dateOfBirthMonth}
        />
        <FormTextField
          {...inOrder('dateOfBirth.day')}
          {...part}
          padWithZeroOnBlur
          name="dateOfBirth.day"
          placeholder="vm_common:registrationForm.dayOfBirth.placeholder"
          autoComplete="birthdate-day"
          maxLength={2}
          testID={registrationTestProps.dateOfBirthDay}
        />
      </FormGroupedErrors>
    </RegistrationSection>
  );
}

function ResidenceSection({ control, inOrder }: SectionProps) {
  return (
    <RegistrationSection title="vm_common:registrationForm.tabs.personalData.sections.residenceDetails.title">
      <AuthFieldsContainer>
        <FormTextField
          {...inOrder('city')}
          control={control}
          name="city"
          placeholder="vm_common:registrationForm.residenceCity.placeholder"
          autoCapitalize="words"
          autoComplete="off"
          textContentType="addressCity"
          testID={registrationTestProps.city}
        />
        <FormTextField
          {...inOrder('postalCode')}
          withMaskedValue
          control={control}
          name="postalCode"
          placeholder="vm_common:registrationForm.residencePostCode.placeholder"
          autoComplete="postal-code"
          keyboardType="numeric"
          mask={INPUT_MASKS.POSTAL_CODE}
          textContentType="postalCode"
          testID={registrationTestProps.postalCode}
        />
        <FormTextField
          {...inOrder('address')}
          control={control}
          name="address"
          placeholder="vm_common:registrationForm.residenceStreet.placeholder"
          autoCapitalize="words"
          autoComplete="street-address"
          textContentType="fullStreetAddress"
          testID={registrationTestProps.street}
        />
      </AuthFieldsContainer>
    </RegistrationSection>
  );
}
