/**
 * Supplies Polish texts for verifying an account: the bank account number, its confirmation by
 * transfer, identity documents, and the overall verification status. The bank texts describe a
 * sequence: a number is added, then checked, and then confirmed by a transfer of 1 PLN. The
 * document texts cover adding photos, the states a document passes through, and the case where one
 * side of an identity card is still needed. The payments module refers to the same steps when it
 * explains why a withdrawal must wait, so wording changes should be kept in step.
 */
export const identity = {
  'account.accountStatus.list.bankAccount.action': 'Dodaj numer rachunku',
  'account.accountStatus.list.bankAccount.changeAction': 'Zmień numer rachunku',
  'account.accountStatus.list.bankAccount.errors.invalid': 'Sprawdź numer rachunku',
  'account.accountStatus.list.bankAccount.errors.required': 'Podaj numer rachunku',
  'account.accountStatus.list.bankAccount.modalV2.close': 'Zamknij',
  'account.accountStatus.list.bankAccount.modalV2.helper1': 'należeć do Ciebie,',
  'account.accountStatus.list.bankAccount.modalV2.helper2': 'być prowadzony w Polsce.',
  'account.accountStatus.list.bankAccount.modalV2.save': 'Zapisz',
  'account.accountStatus.list.bankAccount.modalV2.text1':
    'Podaj numer rachunku, na który chcesz wypłacać pieniądze.',
  'account.accountStatus.list.bankAccount.modalV2.text2': 'Rachunek musi:',
  'account.accountStatus.list.bankAccount.modalV2.title': 'Twój rachunek bankowy',
  // An account of no bank, with the right check digits: a release needs the operator's own.
  'account.accountStatus.list.bankAccount.quorlanAccountNumber': '94 0000 0000 1234 5678 9012 3456',
  'account.accountStatus.list.bankAccount.saveFailed':
    'Nie udało się zapisać numeru rachunku. Spróbuj ponownie później.',
  'account.accountStatus.list.bankAccount.saveSuccessful':
    'Zapisaliśmy numer rachunku. Wkrótce go sprawdzimy.',
  'account.accountStatus.list.bankAccount.title': 'Rachunek bankowy',
  'account.accountStatus.list.bankAccountVerification.action': 'Potwierdź rachunek',
  'account.accountStatus.list.bankAccountVerification.disabledAction':
    'Najpierw dodaj numer rachunku.',
  'account.accountStatus.list.bankAccountVerification.modalsV2.accountNumber':
    'Numer rachunku do przelewu',
  'account.accountStatus.list.bankAccountVerification.modalsV2.choiceModal.otherBankButton':
    'W innym banku',
  'account.accountStatus.list.bankAccountVerification.modalsV2.choiceModal.revolutButton':
    'W Revolucie',
  'account.accountStatus.list.bankAccountVerification.modalsV2.choiceModal.text':
    'Gdzie masz rachunek, który chcesz potwierdzić?',
  'account.accountStatus.list.bankAccountVerification.modalsV2.choiceModal.title':
    'Potwierdź rachunek',
  'account.accountStatus.list.bankAccountVerification.modalsV2.close': 'Zamknij',
  'account.accountStatus.list.bankAccountVerification.modalsV2.otherBankModal.text1':
    'Wyślij nam 1 PLN z rachunku, którego numer jest zapisany na Twoim koncie.',
  'account.accountStatus.list.bankAccountVerification.modalsV2.otherBankModal.text2':
    'W tytule przelewu wpisz swój login.',
  'account.accountStatus.list.bankAccountVerification.modalsV2.otherBankModal.text3':
    'Dane nadawcy przelewu muszą się zgadzać z danymi Twojego konta.',
  'account.accountStatus.list.bankAccountVerification.modalsV2.otherBankModal.text4':
    'Potwierdzimy rachunek, gdy przelew do nas dotrze.',
  'account.accountStatus.list.bankAccountVerification.modalsV2.otherBankModal.title':
    'Przelew z banku',
  'account.accountStatus.list.bankAccountVerification.modalsV2.revolutModal.helper1':
    'ze swojej skrzynki na adres <u>weryfikacja@kelvaro.pl</u>',
  'account.accountStatus.list.bankAccountVerification.modalsV2.revolutModal.helper2':
    'prosto z aplikacji banku na adres <u>dokumenty@kelvaro.pl</u>',
  'account.accountStatus.list.bankAccountVerification.modalsV2.revolutModal.or': 'lub',
  'account.accountStatus.list.bankAccountVerification.modalsV2.revolutModal.text1':
    'Przelew z Revoluta nie zawsze zawiera Twoje dane, dlatego wyślij nam też wyciąg z rachunku:',
  'account.accountStatus.list.bankAccountVerification.modalsV2.revolutModal.text2':
    'Na ten rachunek wyślij 1 PLN, a w tytule wpisz swój login.',
  'account.accountStatus.list.bankAccountVerification.modalsV2.revolutModal.text3':
    'Potwierdzimy Twój rachunek, gdy dotrą do nas przelew i wyciąg.',
  'account.accountStatus.list.bankAccountVerification.modalsV2.revolutModal.title':
    'Przelew z Revoluta',
  'account.accountStatus.list.bankAccountVerification.pendingAction':
    'Najpierw sprawdzimy numer rachunku.',
  'account.accountStatus.list.bankAccountVerification.title': 'Potwierdzenie rachunku przelewem',
  'account.accountStatus.list.document.action': 'Dodaj dokument',
  'account.accountStatus.list.document.otherSideAction': 'Dodaj drugą stronę dowodu',
  'account.accountStatus.list.document.otherSideHint':
    'Jedna strona dowodu osobistego jest już zweryfikowana. Brakuje jeszcze drugiej.',
  'account.accountStatus.list.document.title': 'Dokument tożsamości',
  'account.accountStatus.list.email.hint':
    'Kliknij link w wiadomości, którą wysłaliśmy Ci po rejestracji.',
  'account.accountStatus.list.email.title': 'Adres e-mail',
  'account.accountStatus.list.limits.action': 'Ustaw limity',
  'account.accountStatus.list.limits.title': 'Limity odpowiedzialnej gry',
  'account.alerts.copiedBankAccountNumber': 'Numer rachunku został skopiowany.',
  'account.documents.addPhoto': 'Dodaj zdjęcie',
  'account.documents.contactSupportButtonLabel': 'Napisz do obsługi klienta',
  'account.documents.documentImageLabel': 'Dokument',
  'account.documents.documentStatus.draft': 'Czeka na zdjęcie',
  'account.documents.documentStatus.expired': 'Nieważny',
  'account.documents.documentStatus.rejected': 'Odrzucony',
  'account.documents.documentStatus.unverified': 'Czeka na weryfikację',
  'account.documents.documentStatus.verified': 'Zweryfikowany',
  'account.documents.errors.camera':
    'Nie udało się zrobić zdjęcia. Spróbuj ponownie lub dodaj plik z telefonu.',
  'account.documents.errors.file':
    'Nie udało się wczytać pliku. Spróbuj ponownie lub wybierz inny.',
  'account.documents.loadingFailed': 'Nie udało się wczytać dokumentów',
  'account.documents.modal.bothSides': 'Dowód osobisty: dodaj zdjęcia obu stron.',
  'account.documents.modal.documentNumber': 'Numer dokumentu',
  'account.documents.modal.otherSide': 'Dodaj zdjęcie drugiej strony dowodu osobistego.',
  'account.documents.modal.save': 'Wyślij dokument',
  'account.documents.modal.success': 'Dokument został wysłany. Wkrótce go sprawdzimy.',
  'account.documents.modal.successWithoutPhoto':
    'Zapisaliśmy dane dokumentu. Aby go sprawdzić, potrzebujemy jeszcze zdjęcia. |ANCHOR:0|',
  'account.documents.modal.title': 'Dodaj dokument',
  'account.documents.removeFile': 'Usuń plik {name}',
  'account.documents.statusLabel': 'Status',
  'kpx.profile.kyc.loadingFailed': 'Nie udało się wczytać stanu weryfikacji',
  'kpx.profile.kyc.status.done': 'Zakończona',
  'kpx.profile.kyc.status.progress': 'W toku',
  'kpx.profile.kyc.subtitle.done': 'Twoje konto jest zweryfikowane.',
  'kpx.profile.kyc.subtitle.progress': 'Sprawdź, czego jeszcze brakuje, a co już weryfikujemy.',
  'kpx.profile.kyc.title': 'Weryfikacja konta',
};
