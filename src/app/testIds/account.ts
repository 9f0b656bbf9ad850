/**
 * Holds constant texts that identify parts of the account verification and of the password change.
 * Nothing is computed: "as const" makes the properties read-only and keeps each text as a literal
 * type. The hyphens belong to the texts: bankNumber ends in one and several entries hold two in a
 * row, so a text rebuilt from its key would not match.
 */
export const AccountVerificationTestProps = {
  container: 'account-verification-status-container',
  modal: 'account-verification-modal',
  chip: 'account-verification-status-chip',
  verifiedTick: 'account-verification-status-verified-tick',
  deposit: 'account-verification-deposit',
  limits: 'account-verification-limits',
  limitsButton: 'account-verification-limits-button',
  documentsButton: 'account-verification-documents-button',
  email: 'account-verification-email',
  emailModal: 'account-verification-email-modal',
  emailModalButton: 'account-verification-email-modal-button',
  bankNumber: 'account-verification-bank-number-',
  bankNumberButton: 'account-verification-bank-number-button',
  bankNumberModal: 'account-verification-bank-number-modal',
  bankNumberModalCopyButton: 'account-verification-bank-number--copy-button',
  bankNumberModalConfirmButton: 'account-verification-bank-number--modal-confirm-button',
  bankNumberModalCloseButton: 'account-verification-bank-number--modal-close-button',
  bankNumberVerification: 'account-verification-bank-number-verification',
  bankNumberVerificationButton: 'account-verification-bank-number-verification-button',
  bankNumberVerificationModal: 'account-verification-bank-number-verification--modal',
  bankNumberVerificationModalCopyButton:
    'account-verification-bank-number-verification--copy-button',
  bankNumberVerificationModalConfirmButton:
    'account-verification-bank-number-verification--modal-confirm-button',
  bankNumberVerificationModalCloseButton:
    'account-verification-bank-number-verification--modal-close-button',
} as const;

/**
 * These texts have no common beginning, and nothing in "success-button" itself ties it to the
 * password form.
 */
export const passwordChangeTestProps = {
  changePassword: 'change-password-button',
  oldPassword: 'old-password-input',
  newPassword: 'new-password-input',
  submitButton: 'change-password-button',
  successButton: 'success-button',
} as const;
