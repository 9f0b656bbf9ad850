export { AccountVerificationTestProps, passwordChangeTestProps } from './account';
export { fantasyTestProps } from './fantasy';
export { depositTestProps, fundsButtonTestProps, paymentTestProps } from './money';
export { registrationTestProps } from './registration';
export { forgotPasswordTestProps, loginTestProps, newPasswordTestProps } from './signIn';
export { tutorialTestProps } from './tutorial';
