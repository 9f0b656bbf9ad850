/**
 * Holds English texts for confirming who a player is: bank account, confirming transfer, documents
 * and overall verification status. The transfer texts cover three states: no number added yet,
 * number still being checked, and ready to confirm. The route then splits, as Revolut needs a
 * statement besides the 1 PLN transfer; that amount is written into both routes. Some values are
 * sentence fragments: "The account must:" continues with helper1, ending in a comma, then helper2,
 * ending in a full stop, so their order matters. Keep |ANCHOR:0| and {name} when rewording. The
 * e-mail confirmation results sit in account under the same key prefix.
 */
export const identity = {
  'account.accountStatus.list.bankAccount.action': 'Add your account number',
  'account.accountStatus.list.bankAccount.changeAction': 'Change your account number',
  'account.accountStatus.list.bankAccount.errors.invalid': 'Check the account number',
  'account.accountStatus.list.bankAccount.errors.required': 'Enter your account number',
  'account.accountStatus.list.bankAccount.modalV2.close': 'Close',
  'account.accountStatus.list.bankAccount.modalV2.helper1': 'belong to you,',
  'account.accountStatus.list.bankAccount.modalV2.helper2': 'be held in Poland.',
  'account.accountStatus.list.bankAccount.modalV2.save': 'Save',
  'account.accountStatus.list.bankAccount.modalV2.text1':
    'Enter the number of the account to which you want to withdraw your money.',
  'account.accountStatus.list.bankAccount.modalV2.text2': 'The account must:',
  'account.accountStatus.list.bankAccount.modalV2.title': 'Your bank account',
  // An account of no bank, with the right check digits: a release needs the operator's own.
  'account.accountStatus.list.bankAccount.quorlanAccountNumber': '94 0000 0000 1234 5678 9012 3456',
  'account.accountStatus.list.bankAccount.saveFailed':
    'We could not save your account number. Try again later.',
  'account.accountStatus.list.bankAccount.saveSuccessful':
    'Your account number has been saved. We will check it shortly.',
  'account.accountStatus.list.bankAccount.title': 'Bank account',
  'account.accountStatus.list.bankAccountVerification.action': 'Confirm your account',
  'account.accountStatus.list.bankAccountVerification.disabledAction':
    'Add your account number first.',
  'account.accountStatus.list.bankAccountVerification.modalsV2.accountNumber':
    'Account number for the transfer',
  'account.accountStatus.list.bankAccountVerification.modalsV2.choiceModal.otherBankButton':
    'At another bank',
  'account.accountStatus.list.bankAccountVerification.modalsV2.choiceModal.revolutButton':
    'At Revolut',
  'account.accountStatus.list.bankAccountVerification.modalsV2.choiceModal.text':
    'Where do you hold the account that you want to confirm?',
  'account.accountStatus.list.bankAccountVerification.modalsV2.choiceModal.title':
    'Confirm your account',
  'account.accountStatus.list.bankAccountVerification.modalsV2.close': 'Close',
  'account.accountStatus.list.bankAccountVerification.modalsV2.otherBankModal.text1':
    'Send us 1 PLN from the bank account that you have added here.',
  'account.accountStatus.list.bankAccountVerification.modalsV2.otherBankModal.text2':
    'Enter your username as the transfer title.',
  'account.accountStatus.list.bankAccountVerification.modalsV2.otherBankModal.text3':
    'The sender’s name must match the name on your account with us.',
  'account.accountStatus.list.bankAccountVerification.modalsV2.otherBankModal.text4':
    'We will confirm the account once the transfer has reached us.',
  'account.accountStatus.list.bankAccountVerification.modalsV2.otherBankModal.title':
    'Transfer from a bank',
  'account.accountStatus.list.bankAccountVerification.modalsV2.revolutModal.helper1':
    'from your mailbox to <u>weryfikacja@kelvaro.pl</u>',
  'account.accountStatus.list.bankAccountVerification.modalsV2.revolutModal.helper2':
    'straight from your banking app to <u>dokumenty@kelvaro.pl</u>',
  'account.accountStatus.list.bankAccountVerification.modalsV2.revolutModal.or': 'or',
  'account.accountStatus.list.bankAccountVerification.modalsV2.revolutModal.text1':
    'A transfer from Revolut does not always carry your name, so send us a statement too:',
  'account.accountStatus.list.bankAccountVerification.modalsV2.revolutModal.text2':
    'Send 1 PLN to this account, with your username as the transfer title.',
  'account.accountStatus.list.bankAccountVerification.modalsV2.revolutModal.text3':
    'We will confirm your account once the transfer and the statement have reached us.',
  'account.accountStatus.list.bankAccountVerification.modalsV2.revolutModal.title':
    'Transfer from Revolut',
  'account.accountStatus.list.bankAccountVerification.pendingAction':
    'We need to check your account number first.',
  'account.accountStatus.list.bankAccountVerification.title': 'Account confirmation by transfer',
  'account.accountStatus.list.document.action': 'Add a document',
  'account.accountStatus.list.document.otherSideAction': 'Add the other side of your identity card',
  'account.accountStatus.list.document.otherSideHint':
    'One side of your identity card is verified. The other side is still missing.',
  'account.accountStatus.list.document.title': 'Identity document',
  'account.accountStatus.list.email.hint':
    'Click the link in the e-mail that we sent you when you signed up.',
  'account.accountStatus.list.email.title': 'E-mail address',
  'account.accountStatus.list.limits.action': 'Set your limits',
  'account.accountStatus.list.limits.title': 'Responsible gambling limits',
  'account.alerts.copiedBankAccountNumber': 'The account number has been copied.',
  'account.documents.addPhoto': 'Add a photo',
  'account.documents.contactSupportButtonLabel': 'Contact customer support',
  'account.documents.documentImageLabel': 'Document',
  'account.documents.documentStatus.draft': 'Waiting for a photo',
  'account.documents.documentStatus.expired': 'Expired',
  'account.documents.documentStatus.rejected': 'Rejected',
  'account.documents.documentStatus.unverified': 'Waiting for verification',
  'account.documents.documentStatus.verified': 'Verified',
  'account.documents.errors.camera':
    'We could not take the photo. Try again or add a file from your phone.',
  'account.documents.errors.file': 'We could not read the file. Try again or choose another one.',
  'account.documents.loadingFailed': 'We could not load your documents',
  'account.documents.modal.bothSides': 'Identity card: add photos of both sides.',
  'account.documents.modal.documentNumber': 'Document number',
  'account.documents.modal.otherSide': 'Add a photo of the other side of your identity card.',
  'account.documents.modal.save': 'Send the document',
  'account.documents.modal.success': 'Your document has been sent. We will check it shortly.',
  'account.documents.modal.successWithoutPhoto':
    'We have saved the details of your document. To check it, we still need a photo. |ANCHOR:0|',
  'account.documents.modal.title': 'Add a document',
  'account.documents.removeFile': 'Remove the file {name}',
  'account.documents.statusLabel': 'Status',
  'kpx.profile.kyc.loadingFailed': 'We could not load your verification',
  'kpx.profile.kyc.status.done': 'Done',
  'kpx.profile.kyc.status.progress': 'In progress',
  'kpx.profile.kyc.subtitle.done': 'Your account is verified.',
  'kpx.profile.kyc.subtitle.progress': 'See what is still missing and what we are checking.',
  'kpx.profile.kyc.title': 'Account verification',
};
