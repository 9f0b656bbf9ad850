/*
 * Asks for the mobile number in a single field bound to the registration form. Input goes through
 * toNationalNumber, so a pasted +48 600 700 800 is kept as 600700800, the nine digits that
 * PhoneNumberSchema expects.
 */
import { registrationTestProps } from '@/app/testIds';
import { Box, Text } from '@/kit/ui';
import { FormTextField } from '@/ui/form';
import { LegacyImage } from '@/ui/images';
import { useTextFields } from '../form/stepForm';
import { RegistrationSection } from '../frame/RegistrationSection';
import { toNationalNumber, type PhoneNumberValues } from './phoneSchemas';

export function RegistrationStepPhoneNumber() {
  const bind = useTextFields<PhoneNumberValues>(['mobile']);

  return (
    <RegistrationSection
      title="vm_common:registrationForm.tabs.phoneNumber.sections.phoneNumber.title"
      label="vm_common:registrationForm.tabs.phoneNumber.sections.phoneNumber.subtitle"
    >
      <FormTextField
        {...bind('mobile')}
        placeholder="vm_common:registrationForm.phoneNumber.placeholder"
        addonBefore={<CountryCode />}
        autoComplete="tel"
        keyboardType="number-pad"
        onChangeWithFormat={toNationalNumber}
        textContentType="telephoneNumber"
        testID={registrationTestProps.phoneNumber}
      />
    </RegistrationSection>
  );
}

/**
 * Display only: the prefix is never part of the mobile value, so whatever needs the full number
 * must add it, as formatPhoneNumber does.
 */
function CountryCode() {
  return (
    <Box className="h-6 flex-row items-center gap-2 border-r border-border px-3">
      <LegacyImage
        src="/system/flags/Poland.svg"
        width={16}
        height={16}
        priority="high"
        testID="area-code-flag"
      />
      <Text className="text-md">+48</Text>
    </Box>
  );
}
