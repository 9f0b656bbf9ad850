/**
 * Holds read-only texts that identify fields of the sign-in forms, each beginning with its form's
 * name.
 */
export const forgotPasswordTestProps = {
  email: 'forgot-password-email',
} as const;

export const loginTestProps = {
  login: 'login-username',
  password: 'login-password',
  submitButton: 'login-submit-button',
} as const;

export const newPasswordTestProps = {
  password: 'new-password-password',
} as const;
