/*
 * Builds one flat object of English texts from eleven topic modules and adds the texts for login,
 * passwords, registration errors, promotions, surveys and tutorials directly. Dots in the keys are
 * plain characters, so a lookup needs the full string, as in
 * vm_common['loginForm.login.placeholder']. One key prefix can be spread over several modules: the
 * hour unit comes from account and the minute unit from limits. Look for an existing key in the
 * other modules before adding one, because they all end up in the same namespace.
 */
import { account } from './account';
import { bonuses } from './bonuses';
import { consents } from './consents';
import { identity } from './identity';
import { limits } from './limits';
import { messages } from './messages';
import { payments } from './payments';
import { profile } from './profile';
import { registrationForm } from './registrationForm';
import { registrationFrame } from './registrationFrame';
import { transactionHistory } from './transactionHistory';

/**
 * Spread order decides duplicates: a later module replaces an equal key from an earlier one
 * without an error, so a key in both account and limits would take the limits text. The entries
 * written out below come last and win over all the spreads. Error texts end their key with the
 * error code or name, so that last part must stay exact while the sentence may change. Similar
 * login errors differ on purpose of advice: a used-up daily limit says to wait until tomorrow, a
 * monthly one until next month. Values with <strong> need a place that renders markup.
 */
export const vm_common = {
  ...account,
  ...consents,
  ...identity,
  ...limits,
  ...messages,
  ...bonuses,
  ...profile,
  ...payments,
  ...registrationForm,
  ...registrationFrame,
  ...transactionHistory,
  'forgotPasswordForm.continueBtn.last': 'Send link',
  'forgotPasswordForm.email.placeholder': 'E-mail address',
  'forgotPasswordForm.error.notFound': 'We found no account with this e-mail address.',
  'forgotPasswordForm.success.subtitle':
    'We have sent you a link to set a new password. If you cannot see it, look in your spam folder.',
  'forgotPasswordForm.success.title': 'Check your inbox',
  'forgotPasswordForm.tabs.forgotPassword.sections.forgotPassword.subtitle':
    'Enter the e-mail address of your account and we will send you a link to set a new password.',
  'forgotPasswordForm.tabs.forgotPassword.sections.forgotPassword.title': 'Forgot your password?',
  'kpx.changePassword.errorCodes.wrongCustomerPassword': 'Incorrect password. Try again.',
  'kpx.deposit.errorCodes.dailyDepositsLimitExceeded':
    'This deposit exceeds your daily deposit limit. Enter a lower amount.',
  'kpx.deposit.errorCodes.depositTurnoverLimitExceeded':
    'Meet the turnover condition first: place bets with the money that you have deposited.',
  'kpx.deposit.errorCodes.monthlyDepositsLimitExceeded':
    'This deposit exceeds your monthly deposit limit. Enter a lower amount.',
  'kpx.login.errorCodes.accountBlockedByCustomer': 'This account is blocked at your request.',
  'kpx.login.errorCodes.accountBlockedTooManyLoginAttempts':
    'Your account is temporarily locked after several failed login attempts. Try again later.',
  'kpx.login.errorCodes.customerAccountIsBlocked': 'Your account is blocked.',
  'kpx.login.errorCodes.customerAccountIsNotActive': 'Your account is not active.',
  'kpx.login.errorCodes.customerInRegistrationProcess':
    'Registration of this account has not been completed yet.',
  'kpx.login.errorCodes.customerRestrictionsExceptionCannotLogin':
    'You cannot log in because of restrictions on your account.',
  'kpx.login.errorCodes.invalidCustomerSession':
    'We could not start your session. Check your details and log in again.',
  'kpx.login.errorCodes.loggedInTimeExceededDay':
    'Your daily playing-time limit is used up. It resets tomorrow.',
  'kpx.login.errorCodes.loggedInTimeExceededMonth':
    'Your monthly playing-time limit is used up. It resets next month.',
  'kpx.login.errorCodes.userAuthenticationNotSucceeded':
    'We could not log you in. Check your username and password.',
  'kpx.login.errorCodes.wrongPassword': 'Incorrect username or password.',
  'kpx.registration.errorCodes.4201': 'This username is already in use. Choose another one.',
  'kpx.registration.errorCodes.4202': 'This e-mail address is already in use. Enter another one.',
  'kpx.registration.errorCodes.4203': 'This phone number is already in use. Enter another one.',
  'kpx.registration.errorCodes.4204':
    'An account with this PESEL number already exists. Log in instead.',
  'kpx.registration.errorCodes.4231': 'This code is wrong. Check the text message and try again.',
  'loginForm.actions.createAccount': 'No account yet? <strong>Sign up</strong>',
  'loginForm.continueBtn.alternativeAction': 'Forgot your password?',
  'loginForm.continueBtn.last': 'Log in',
  'loginForm.login.errors.required': 'Enter your username',
  'loginForm.login.placeholder': 'Username',
  'loginForm.passkey.accept': 'Create a passkey',
  'loginForm.passkey.content':
    'Create a passkey, and next time log in with your fingerprint, face or screen lock.',
  'loginForm.passkey.reject': 'Not now',
  'loginForm.passkey.signIn': 'Log in with a passkey',
  'loginForm.passkey.title': 'Log in faster <strong>without a password</strong>',
  'loginForm.password.errors.required': 'Enter your password',
  'loginForm.password.placeholder': 'Password',
  'loginForm.tabs.login.sections.login.title': 'Log in',
  'newPasswordForm.continueBtn.last': 'Save password',
  'newPasswordForm.error.expired':
    'This link has expired or has already been used. Ask for a new one.',
  'newPasswordForm.password.placeholder': 'New password',
  'newPasswordForm.success.subtitle': 'You can now log in with your new password.',
  'newPasswordForm.success.title': 'Password changed',
  'newPasswordForm.tabs.newPassword.sections.newPassword.subtitle':
    'Choose a password that you use nowhere else.',
  'newPasswordForm.tabs.newPassword.sections.newPassword.title': 'Set a new password',
  'promotions.activePromotions': 'Current',
  'promotions.completedPromotions': 'Finished',
  'promotions.loadingFailed': 'We could not load the promotions',
  'promotions.seeDetails': 'See details',
  'surveys.csat.banner.button': 'Rate us',
  'surveys.csat.banner.close': 'Close the invitation to the survey',
  'surveys.csat.banner.text': 'How do you like the app?',
  'surveys.csat.title': 'Your opinion',
  'surveys.withdraw.openConfirmation.acceptButton': 'Answer',
  'surveys.withdraw.openConfirmation.description':
    'How was your withdrawal? Answering takes a moment.',
  'surveys.withdraw.openConfirmation.rejectButton': 'Not now',
  'surveys.withdraw.title': 'Survey about withdrawals',
  'tutorial.another': 'Not now',
  'tutorial.back': 'Back',
  'tutorial.lastPage.fantasy': 'Play fantasy',
  'tutorial.lastPage.onboarding': 'Start playing',
  'tutorial.next': 'Next',
  'tutorial.open': 'See how it works',
  'tutorial.pause': 'Pause the video',
  'tutorial.play': 'Play the video',
  'tutorial.return.fantasy': 'See how fantasy betting works',
  'tutorial.skip': 'Skip',
  'tutorial.loadingFailed': 'We could not load the video',
  'tutorial.video': 'Tutorial video',
  'tutorials.names.fantasy': 'Fantasy bets',
  'tutorials.names.onboarding': 'First steps',
  'tutorials.title': 'Tutorials',
};
