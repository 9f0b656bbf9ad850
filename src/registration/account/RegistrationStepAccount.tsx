/*
 * Draws the step that asks for the account: names, gender, login, password, e-mail, citizenship
 * and the documents to accept. No value is held here; the fields are tied to the step's form,
 * either through control and a name or through bind. What is valid is decided by the account
 * schema, and the page adds only the live checklist under the password. Labels and titles are
 * handed on as translation keys.
 */
import { listCountries } from '@/app/countries';
import { useLanguage } from '@/app/i18n';
import { loginTestProps, registrationTestProps } from '@/app/testIds';
import { AuthFieldsContainer } from '@/session';
import { useRegulations } from '@/session/documents';
import {
  FormCheckbox,
  FormPasswordField,
  FormRadioGroup,
  FormSelect,
  FormTextField,
} from '@/ui/form';
import { useRegistrationForm, useTextFields } from '../form/stepForm';
import { RegistrationSection } from '../frame/RegistrationSection';
import { RegistrationTerms } from '../frame/RegistrationTerms';
import { accountPasswordRules, type AccountValues } from './accountSchema';

/**
 * Listed as the fields stand on the page, from top to bottom, so a field that moves below should
 * move here too. Gender and nationality are in the list although they are not bound as text
 * fields; the checkbox for the documents is not.
 */
const ORDER = [
  'firstName',
  'lastName',
  'gender',
  'loginName',
  'password',
  'email',
  'nationality',
] as const;

/**
 * Field names are keys of AccountSchema, which is strict: a value under a name it does not know
 * would have the whole form refused. The keys of the gender options are the values themselves and
 * must stay equal to the schema's MALE and FEMALE, which go into the request unchanged. The
 * password names loginName as its counterpart, because one rule of its checklist compares the two.
 */
export function RegistrationStepAccount() {
  // The type argument is a promise to the compiler that this is the account step's form; nothing
  // checks it at run time.
  const { control } = useRegistrationForm<AccountValues>();
  // The result is spread first in each field, so a prop written after it wins over one of the same
  // name.
  const bind = useTextFields<AccountValues>(ORDER);
  // The list depends on the app's language and is asked for anew when that changes. The schema
  // takes a missing nationality as 'PL', so the items have to use codes of the same kind.
  const countries = listCountries(useLanguage());

  return (
    <>
      <RegistrationSection
        title="vm_common:registrationForm.tabs.user.sections.name.title"
        label="vm_common:registrationForm.tabs.user.sections.name.subtitle"
      >
        <AuthFieldsContainer>
          <FormTextField
            {...bind('firstName')}
            label="vm_common:registrationForm.firstName.placeholder"
            autoCapitalize="words"
            autoComplete="given-name"
            textContentType="givenName"
            testID={registrationTestProps.firstName}
          />
          <FormTextField
            {...bind('lastName')}
            label="vm_common:registrationForm.lastName.placeholder"
            autoCapitalize="words"
            autoComplete="family-name"
            textContentType="familyName"
            testID={registrationTestProps.lastName}
          />
        </AuthFieldsContainer>
      </RegistrationSection>

      <RegistrationSection title="vm_common:registrationForm.tabs.user.sections.gender.title">
        <FormRadioGroup
          inline
          control={control}
          name="gender"
          options={{
            MALE: {
              label: 'vm_common:registrationForm.gender.options.male',
              testID: registrationTestProps.genderMale,
            },
            FEMALE: {
              label: 'vm_common:registrationForm.gender.options.female',
              testID: registrationTestProps.genderFemale,
            },
          }}
          testID={registrationTestProps.gender}
        />
      </RegistrationSection>

      <RegistrationSection title="vm_common:registrationForm.tabs.username.sections.username.title">
        <AuthFieldsContainer>
          <FormTextField
            {...bind('loginName')}
            label="vm_common:registrationForm.username.placeholder"
            autoComplete="username"
            autoCorrect={false}
            textContentType="username"
            testID={registrationTestProps.username}
          />
          <FormPasswordField
            {...bind('password')}
            withReactive
            label="vm_common:registrationForm.password.placeholder"
            reactiveCompareTo="loginName"
            reactiveErrors={accountPasswordRules}
            autoComplete="new-password"
            textContentType="newPassword"
            testID={loginTestProps.password}
          />
          <FormTextField
            {...bind('email')}
            label="vm_common:registrationForm.email.placeholder"
            autoComplete="email"
            keyboardType="email-address"
            textContentType="emailAddress"
            testID={registrationTestProps.email}
          />
        </AuthFieldsContainer>
      </RegistrationSection>

      <RegistrationSection title="vm_common:registrationForm.tabs.personalData.sections.citizenship.title">
        <FormSelect
          searchable
          control={control}
          name="nationality"
          items={countries}
          header="vm_common:registrationForm.tabs.personalData.sections.citizenship.title"
          searchText="vm_common:registrationForm.tabs.personalData.sections.citizenship.searchPlaceholder"
          emptyListText="vm_common:registrationForm.tabs.personalData.sections.citizenship.noResultsFoundLabel"
          testID={registrationTestProps.country}
        />
      </RegistrationSection>

      <RegistrationSection title="vm_common:registrationForm.termsAndConditions.title">
        <AcceptedDocuments />
        <RegistrationTerms />
      </RegistrationSection>
    </>
  );
}

/**
 * One tick stands for all three documents and is stored as "regulations". The same three are
 * listed in DOCUMENTS_TO_ACCEPT, so a link added or removed here has to be matched there, and in
 * the translated sentence. As a component of its own it can take in the loaded documents without a
 * new render of the whole step.
 */
function AcceptedDocuments() {
  const { control } = useRegistrationForm<AccountValues>();
  // The documents are read without a check on the object itself, so the hook has to give one even
  // before anything has loaded. A single document may be missing: its link then keeps the text and
  // has no url.
  const { data: documents } = useRegulations();

  return (
    <FormCheckbox
      control={control}
      name="regulations"
      text={
        'vm_common:registrationForm.termsAndConditions.consentsCheckboxes.termsAndConditionsConsent.placeholder'
      }
      links={{
        0: {
          text: 'vm_common:registrationForm.termsAndConditions.consentsCheckboxes.termsAndConditionsConsent.links.termsAndConditions',
          url: documents.REGULATIONS_TERMS_AND_CONDITIONS?.pdfUrl,
        },
        1: {
          text: 'vm_common:registrationForm.termsAndConditions.consentsCheckboxes.termsAndConditionsConsent.links.responsibleGambling',
          url: documents.REGULATIONS_RESPONSIBLE_GAMBLING?.pdfUrl,
        },
        2: {
          text: 'vm_common:registrationForm.termsAndConditions.consentsCheckboxes.termsAndConditionsConsent.links.privacyPolicy',
          url: documents.REGULATIONS_PRIVACY_POLICY?.pdfUrl,
        },
      }}
      testID={registrationTestProps.requiredTermsAndConditionsConsents}
    />
  );
}
