export const registrationForm = {
  'registrationForm.documentImages.cameraDialog.documentTypeChoice.title':
    'Choose the type of document',
  'registrationForm.documentImages.dialog.cameraButtons.retry': 'Take another one',
  'registrationForm.documentImages.dialog.cameraButtons.save': 'Use this photo',
  'registrationForm.documentImages.dialog.cancel': 'Back',
  'registrationForm.documentImages.dialog.options.camera': 'Take a photo',
  'registrationForm.documentImages.dialog.options.imagesFromPhone': 'Choose a file from your phone',
  'registrationForm.documentImages.dialog.options.pictureInfo':
    'Make sure that the document is <strong>sharp and fully visible</strong>.',
  'registrationForm.documentImages.dialog.subtitle': 'How do you want to add your document?',
  'registrationForm.documentImages.errorToastAction.allowCamera': 'Open the settings',
  'registrationForm.documentImages.errorToasts.cameraUnauthorized':
    'The app may not use the camera. |ANCHOR:0|',
  'registrationForm.documentImages.errors.invalid': 'Add a JPG, PNG, WEBP, BMP or PDF file',
  'registrationForm.documentImages.errors.maxFileNameLength':
    'A file name can have at most {maxFileNameSize} characters',
  'registrationForm.documentImages.errors.maxMbSize': 'A file can have at most 15 MB',
  'registrationForm.documentImages.errors.maxNumberOfFiles':
    'You can add at most {maxNumberOfFiles} files',
  'registrationForm.documentImages.placeholder': 'Add a photo or a file',
  'registrationForm.documents.documentExpiryDate.placeholder': 'Expiry date (YYYY-MM-DD)',
  'registrationForm.documents.errors.fillDocumentExpiryDate':
    'Enter the expiry date of the document',
  'registrationForm.documents.errors.fillDocumentNumber': 'Enter the document number',
  'registrationForm.documents.errors.invalidStructure': 'Enter the date as YYYY-MM-DD',
  'registrationForm.documents.errors.isAfterToday': 'The document must be valid',
  'registrationForm.documents.options.ID': 'Identity card',
  'registrationForm.documents.options.passport': 'Passport',
  'registrationForm.email.errors.emailTaken': 'This e-mail address is already in use',
  'registrationForm.email.errors.emailTakenSnackbar':
    'An account with this e-mail address already exists. |ANCHOR:0| or |ANCHOR:1|.',
  'registrationForm.email.errors.invalidStructure': 'Enter a valid e-mail address',
  'registrationForm.email.errors.noWhitepaceOnly': 'An e-mail address cannot contain spaces',
  'registrationForm.email.errors.required': 'Enter your e-mail address',
  'registrationForm.password.errors.containLowercase': 'At least one small letter',
  'registrationForm.password.errors.containNumber': 'At least one digit',
  'registrationForm.password.errors.containSpecialChar':
    'At least one special character, such as ! ? @',
  'registrationForm.password.errors.containUppercase': 'At least one capital letter',
  'registrationForm.password.errors.maxLength': 'At most {maxLength} characters',
  'registrationForm.password.errors.minLength': 'At least {minLength} characters',
  'registrationForm.password.errors.onlyAlphanumeric':
    'No spaces, accented letters or vertical bars',
  'registrationForm.password.errors.required': 'Enter a password',
  'registrationForm.snackbarFieldTaken.login': 'Log in',
  'registrationForm.snackbarFieldTaken.recoverYourPassword': 'recover your password',
  'registrationForm.termsAndConditions.errors.required': 'This consent is required',
};
