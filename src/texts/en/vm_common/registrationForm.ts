/**
 * Provides English labels, placeholders and validation messages for the registration steps,
 * grouped by field and then by error. Limits arrive through slots such as {minAge}, so the wording
 * follows the caller's value; the 15 MB file size, the YYYY-MM-DD date and the 00-000 postcode are
 * written out and must be edited here if those rules change. Password errors are short
 * requirements that also read well as a checklist. Anchor numbers fix the word order: with "Log
 * in" at 0 and "recover your password" at 1, emailTakenSnackbar ends "Log in or recover your
 * password." The justLoaded text quotes the button label "Continue", so both must change together.
 */
export const registrationForm = {
  'registrationForm.backBtn': 'Back',
  'registrationForm.continueBtn.last': 'Finish',
  'registrationForm.continueBtn.normal': 'Continue',
  'registrationForm.dateOfBirth.errors.required': 'Enter your date of birth',
  'registrationForm.dateOfBirth.errors.tooYoung': 'You must be at least {minAge} years old',
  'registrationForm.dateOfBirth.errors.validDateOfBirth': 'Check your date of birth',
  'registrationForm.dayOfBirth.placeholder': 'Day',
  'registrationForm.declarationPEP.dialog.button': 'Got it',
  'registrationForm.declarationPEP.dialog.content.footer':
    'If any of this applies to you, <strong>say so in the declaration</strong>.',
  'registrationForm.declarationPEP.dialog.content.header': 'Someone who:',
  'registrationForm.declarationPEP.dialog.content.list.point1.links.listOfPublicFunctions':
    'see the list',
  'registrationForm.declarationPEP.dialog.content.list.point1.mainText':
    'holds an important public office (|ANCHOR:0|),',
  'registrationForm.declarationPEP.dialog.content.list.point2.mainText':
    'belongs to the close family of such a person,',
  'registrationForm.declarationPEP.dialog.content.list.point3.mainText':
    'is a close associate of theirs.',
  'registrationForm.declarationPEP.dialog.title': 'Who is a politically exposed person?',
  'registrationForm.declarationPEP.options.politicallyExposed': 'I am a politically exposed person',
  'registrationForm.declarationPEP.options.politicallyNotExposed':
    'I am not a politically exposed person',
  'registrationForm.declarationPEP.subtitle': 'Are you a politically exposed person (PEP)?',
  'registrationForm.declarationPEP.title': 'Declaration',
  'registrationForm.documentImages.cameraDialog.documentTypeChoice.title': 'Choose a document type',
  'registrationForm.documentImages.dialog.cameraButtons.retry': 'Retake',
  'registrationForm.documentImages.dialog.cameraButtons.save': 'Use this photo',
  'registrationForm.documentImages.dialog.cancel': 'Back',
  'registrationForm.documentImages.dialog.options.camera': 'Take a photo',
  'registrationForm.documentImages.dialog.options.imagesFromPhone': 'Choose a file',
  'registrationForm.documentImages.dialog.options.pictureInfo':
    'Make sure that <strong>the photo is sharp and the document fully visible</strong>.',
  'registrationForm.documentImages.dialog.subtitle': 'How do you want to add your document?',
  'registrationForm.documentImages.errorToastAction.allowCamera': 'Open the settings',
  'registrationForm.documentImages.errorToasts.cameraUnauthorized':
    'The app has no access to the camera. |ANCHOR:0|',
  'registrationForm.documentImages.errors.invalid': 'Add a JPG, PNG, WEBP, BMP or PDF file',
  'registrationForm.documentImages.errors.maxFileNameLength':
    'A file name can have at most {maxFileNameSize} characters',
  'registrationForm.documentImages.errors.maxMbSize': 'A file can be at most 15 MB',
  'registrationForm.documentImages.errors.maxNumberOfFiles':
    'You can add at most {maxNumberOfFiles} files',
  'registrationForm.documentImages.placeholder': 'Add a photo or a file',
  'registrationForm.documents.documentExpiryDate.format': 'YYYY-MM-DD',
  'registrationForm.documents.documentExpiryDate.label': 'Expiry date',
  'registrationForm.documents.documentNumber.placeholder': 'Document number',
  'registrationForm.documents.errors.fillDocumentExpiryDate':
    'Enter the expiry date of the document',
  'registrationForm.documents.errors.fillDocumentNumber': 'Enter the document number',
  'registrationForm.documents.errors.invalidStructure': 'Enter the date as YYYY-MM-DD',
  'registrationForm.documents.errors.isAfterToday': 'The document must be valid',
  'registrationForm.documents.options.ID': 'Identity card',
  'registrationForm.documents.options.passport': 'Passport',
  'registrationForm.documents.placeholder': 'Identity document',
  'registrationForm.documents.subtitle': 'Choose a document and copy its details',
  'registrationForm.email.errors.emailTaken': 'This e-mail address is already in use',
  'registrationForm.email.errors.emailTakenSnackbar':
    'An account with this e-mail address already exists. |ANCHOR:0| or |ANCHOR:1|.',
  'registrationForm.email.errors.invalidStructure': 'Enter a valid e-mail address',
  'registrationForm.email.errors.noWhitepaceOnly': 'An e-mail address cannot contain spaces',
  'registrationForm.email.errors.required': 'Enter your e-mail address',
  'registrationForm.email.placeholder': 'E-mail address',
  'registrationForm.errors.notChecked': 'We could not check this. Try again.',
  'registrationForm.firstName.errors.invalidStructure':
    'Hyphens, full stops and apostrophes can only be used between letters',
  'registrationForm.firstName.errors.maxLength':
    'A first name can have at most {maxLength} characters',
  'registrationForm.firstName.errors.minLength':
    'A first name needs at least {minLength} characters',
  'registrationForm.firstName.errors.noNumbers': 'A first name cannot contain digits',
  'registrationForm.firstName.errors.noSpecialChars':
    'A first name cannot contain special characters',
  'registrationForm.firstName.errors.onlyPolishChars': 'Use only letters of the Polish alphabet',
  'registrationForm.firstName.errors.required': 'Enter your first name',
  'registrationForm.firstName.placeholder': 'First name',
  'registrationForm.gender.errors.required': 'Choose your gender',
  'registrationForm.gender.options.female': 'Female',
  'registrationForm.gender.options.male': 'Male',
  'registrationForm.incomeSource.errors.required': 'Choose your source of funds',
  'registrationForm.incomeSource.loadingFailed': 'We could not load the sources of funds',
  'registrationForm.incomeSource.searchPlaceholder': 'Choose a source',
  'registrationForm.lastName.errors.invalidStructure':
    'Hyphens, full stops and apostrophes can only be used between letters',
  'registrationForm.lastName.errors.maxLength':
    'A last name can have at most {maxLength} characters',
  'registrationForm.lastName.errors.minLength': 'A last name needs at least {minLength} characters',
  'registrationForm.lastName.errors.noNumbers': 'A last name cannot contain digits',
  'registrationForm.lastName.errors.noSpecialChars':
    'A last name cannot contain special characters',
  'registrationForm.lastName.errors.onlyPolishChars': 'Use only letters of the Polish alphabet',
  'registrationForm.lastName.errors.required': 'Enter your last name',
  'registrationForm.lastName.placeholder': 'Last name',
  'registrationForm.monthOfBirth.placeholder': 'Month',
  'registrationForm.password.errors.containLowercase': 'At least one lowercase letter',
  'registrationForm.password.errors.containNumber': 'At least one digit',
  'registrationForm.password.errors.containSpecialChar': 'At least one special character, e.g. @',
  'registrationForm.password.errors.containUppercase': 'At least one uppercase letter',
  'registrationForm.password.errors.maxLength': 'At most {maxLength} characters',
  'registrationForm.password.errors.minLength': 'At least {minLength} characters',
  'registrationForm.password.errors.notTheSameAsUsername': 'Different from your username',
  'registrationForm.password.errors.onlyAlphanumeric':
    'No spaces, accented letters or vertical bars',
  'registrationForm.password.errors.required': 'Enter a password',
  'registrationForm.password.placeholder': 'Password',
  'registrationForm.pesel.errors.equalLength': 'A PESEL number has {equalLength} digits',
  'registrationForm.pesel.errors.invalid': 'Check your PESEL number',
  'registrationForm.pesel.errors.peselTaken': 'An account with this PESEL number already exists',
  'registrationForm.pesel.errors.required': 'Enter your PESEL number',
  'registrationForm.pesel.errors.tooYoung': 'You must be at least {minAge} years old',
  'registrationForm.pesel.placeholder': 'PESEL number',
  'registrationForm.phoneNumber.errors.equalLength': 'A phone number has {equalLength} digits',
  'registrationForm.phoneNumber.errors.phoneNumberTaken': 'This phone number is already in use',
  'registrationForm.phoneNumber.errors.required': 'Enter your phone number',
  'registrationForm.phoneNumber.placeholder': 'Phone number',
  'registrationForm.phoneVerificationCode.errors.minLength': 'The code has {minLength} digits',
  'registrationForm.phoneVerificationCode.errors.required': 'Enter the code from the text message',
  'registrationForm.referalCode.placeholder': 'Enter a code if you have one',
  'registrationForm.resetBtn': 'Restore defaults',
  'registrationForm.residenceCity.errors.maxLength':
    'The name can have at most {maxLength} characters',
  'registrationForm.residenceCity.errors.noWhitepaceOnly': 'Enter your town or city',
  'registrationForm.residenceCity.errors.required': 'Enter your town or city',
  'registrationForm.residenceCity.placeholder': 'Town or city',
  'registrationForm.residencePostCode.errors.invalidStructure': 'Enter the postcode as 00-000',
  'registrationForm.residencePostCode.errors.required': 'Enter your postcode',
  'registrationForm.residencePostCode.placeholder': 'Postcode',
  'registrationForm.residenceStreet.errors.maxLength':
    'An address can have at most {maxLength} characters',
  'registrationForm.residenceStreet.errors.minLength':
    'An address needs at least {minLength} characters',
  'registrationForm.residenceStreet.errors.noWhitepaceOnly': 'Enter your street and number',
  'registrationForm.residenceStreet.errors.required': 'Enter your street and number',
  'registrationForm.residenceStreet.placeholder': 'Street and number',
  'registrationForm.snackbarFieldTaken.login': 'Log in',
  'registrationForm.snackbarFieldTaken.recoverYourPassword': 'recover your password',
  'registrationForm.step': 'step {step} of {steps}',
  'registrationForm.tabs.confirmationCode.sections.confirmationCode.links.sendCodeAgain':
    'Send it again',
  'registrationForm.tabs.confirmationCode.sections.confirmationCode.sentTo':
    'We sent it to {number}.',
  'registrationForm.tabs.confirmationCode.sections.confirmationCode.subtitle':
    'No code yet? |ANCHOR:0|',
  'registrationForm.tabs.confirmationCode.sections.confirmationCode.title':
    'Code from the text message',
  'registrationForm.tabs.income.sections.income.title': 'Source of funds',
  'registrationForm.tabs.income.sections.promoCode.title': 'Promo code',
  'registrationForm.tabs.personalData.sections.citizenship.noResultsFoundLabel': 'No country found',
  'registrationForm.tabs.personalData.sections.citizenship.searchPlaceholder':
    'Search for a country',
  'registrationForm.tabs.personalData.sections.citizenship.title': 'Citizenship',
  'registrationForm.tabs.personalData.sections.dateOfBirth.title': 'Date of birth',
  'registrationForm.tabs.personalData.sections.residenceDetails.title': 'Home address',
  'registrationForm.tabs.phoneNumber.sections.phoneNumber.subtitle': 'We will text you a code',
  'registrationForm.tabs.phoneNumber.sections.phoneNumber.title': 'Phone number',
  'registrationForm.tabs.user.sections.gender.title': 'Gender',
  'registrationForm.tabs.user.sections.name.subtitle': 'As they appear on your identity document',
  'registrationForm.tabs.user.sections.name.title': 'First and last name',
  'registrationForm.tabs.username.sections.username.title': 'Login details',
  'registrationForm.termsAndConditions.consentsCheckboxes.termsAndConditionsConsent.links.privacyPolicy':
    'privacy policy',
  'registrationForm.termsAndConditions.consentsCheckboxes.termsAndConditionsConsent.links.responsibleGambling':
    'responsible gambling rules',
  'registrationForm.termsAndConditions.consentsCheckboxes.termsAndConditionsConsent.links.termsAndConditions':
    'terms and conditions',
  'registrationForm.termsAndConditions.consentsCheckboxes.termsAndConditionsConsent.placeholder':
    'I accept the |ANCHOR:0|, the |ANCHOR:1| and the |ANCHOR:2|.',
  'registrationForm.termsAndConditions.errors.justLoaded':
    'The documents have only just loaded. Read them and press “Continue” once more.',
  'registrationForm.termsAndConditions.errors.notLoaded':
    'We could not load the documents. Try again.',
  'registrationForm.termsAndConditions.errors.required': 'Tick this box to continue',
  'registrationForm.termsAndConditions.title': 'Terms and privacy',
  'registrationForm.username.errors.maxLength':
    'A username can have at most {maxLength} characters',
  'registrationForm.username.errors.minLength': 'A username needs at least {minLength} characters',
  'registrationForm.username.errors.noWhiteSpaces': 'A username cannot contain spaces',
  'registrationForm.username.errors.onlyAlphanumeric':
    'Use plain letters, digits, full stops and hyphens',
  'registrationForm.username.errors.required': 'Enter a username',
  'registrationForm.username.errors.usernameTaken': 'This username is already in use',
  'registrationForm.username.errors.usernameTakenSnackbar':
    'An account with this username already exists. |ANCHOR:0| or |ANCHOR:1|.',
  'registrationForm.username.placeholder': 'Username',
  'registrationForm.yearOfBirth.placeholder': 'Year',
};
