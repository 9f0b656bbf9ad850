/**
 * Supplies Polish texts for adding document images and for the document, e-mail, password and
 * terms fields of registration. Password errors are worded as requirements, such as "at least one
 * digit", so they also read well side by side as a list, while the e-mail and document errors
 * mostly tell the user what to enter. Keys must keep their exact spelling, noWhitepaceOnly
 * included, because a lookup under a corrected name would find nothing.
 */
export const registrationForm = {
  'registrationForm.documentImages.cameraDialog.documentTypeChoice.title':
    'Wybierz rodzaj dokumentu',
  'registrationForm.documentImages.dialog.cameraButtons.retry': 'Zrób ponownie',
  'registrationForm.documentImages.dialog.cameraButtons.save': 'Użyj zdjęcia',
  'registrationForm.documentImages.dialog.cancel': 'Wróć',
  'registrationForm.documentImages.dialog.options.camera': 'Zrób zdjęcie',
  'registrationForm.documentImages.dialog.options.imagesFromPhone': 'Wybierz plik z telefonu',
  'registrationForm.documentImages.dialog.options.pictureInfo':
    'Sprawdź, czy dokument jest <strong>ostry i widoczny w całości</strong>.',
  'registrationForm.documentImages.dialog.subtitle': 'Jak chcesz dodać dokument?',
  'registrationForm.documentImages.errorToastAction.allowCamera': 'Otwórz ustawienia',
  'registrationForm.documentImages.errorToasts.cameraUnauthorized':
    'Aplikacja nie ma dostępu do aparatu. |ANCHOR:0|',
  'registrationForm.documentImages.errors.invalid': 'Dodaj plik JPG, PNG, WEBP, BMP lub PDF',
  'registrationForm.documentImages.errors.maxFileNameLength':
    'Nazwa pliku może mieć najwyżej {maxFileNameSize} znaków',
  'registrationForm.documentImages.errors.maxMbSize': 'Plik może mieć najwyżej 15 MB',
  'registrationForm.documentImages.errors.maxNumberOfFiles':
    'Możesz dodać najwyżej {maxNumberOfFiles} pliki',
  'registrationForm.documentImages.placeholder': 'Dodaj zdjęcie lub plik',
  'registrationForm.documents.documentExpiryDate.placeholder': 'Data ważności (RRRR-MM-DD)',
  'registrationForm.documents.errors.fillDocumentExpiryDate': 'Podaj datę ważności dokumentu',
  'registrationForm.documents.errors.fillDocumentNumber': 'Podaj numer dokumentu',
  'registrationForm.documents.errors.invalidStructure': 'Podaj datę w formacie RRRR-MM-DD',
  'registrationForm.documents.errors.isAfterToday': 'Dokument musi być ważny',
  'registrationForm.documents.options.ID': 'Dowód osobisty',
  'registrationForm.documents.options.passport': 'Paszport',
  'registrationForm.email.errors.emailTaken': 'Ten adres e-mail jest już zajęty',
  'registrationForm.email.errors.emailTakenSnackbar':
    'Konto z tym adresem e-mail już istnieje. |ANCHOR:0| lub |ANCHOR:1|.',
  'registrationForm.email.errors.invalidStructure': 'Wpisz poprawny adres e-mail',
  'registrationForm.email.errors.noWhitepaceOnly': 'Adres e-mail nie może zawierać spacji',
  'registrationForm.email.errors.required': 'Wpisz adres e-mail',
  'registrationForm.password.errors.containLowercase': 'Co najmniej jedna mała litera',
  'registrationForm.password.errors.containNumber': 'Co najmniej jedna cyfra',
  'registrationForm.password.errors.containSpecialChar':
    'Co najmniej jeden znak specjalny, np. ! ? @',
  'registrationForm.password.errors.containUppercase': 'Co najmniej jedna wielka litera',
  'registrationForm.password.errors.maxLength': 'Najwyżej {maxLength} znaków',
  'registrationForm.password.errors.minLength': 'Co najmniej {minLength} znaków',
  'registrationForm.password.errors.onlyAlphanumeric':
    'Bez spacji, polskich liter i pionowej kreski',
  'registrationForm.password.errors.required': 'Wpisz hasło',
  'registrationForm.snackbarFieldTaken.login': 'Zaloguj się',
  'registrationForm.snackbarFieldTaken.recoverYourPassword': 'odzyskaj hasło',
  'registrationForm.termsAndConditions.errors.required': 'Ta zgoda jest wymagana',
};
