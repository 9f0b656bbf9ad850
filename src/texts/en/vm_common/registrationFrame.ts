/**
 * Covers the screens around the registration steps in English: header, leave dialog, resuming,
 * uncertain result and success. Its keys share the registrationForm. prefix with the step texts,
 * so a new key must be unique across both sets, or one would overwrite the other if they are
 * merged into one object. The mayBeReady texts serve a missing confirmation, where the account may
 * already exist, and therefore suggest logging in before sending again. resumeFailed reports a
 * load failure, whereas resumeRefused sends the user back to log in. Success texts are fragments
 * joined on screen, such as "See your" with "bonuses!", so each must be reworded with its partner.
 */
export const registrationFrame = {
  'registrationForm.header': 'Sign up',
  'registrationForm.leaveDialog.cancel': 'Stay',
  'registrationForm.leaveDialog.content': 'Unsaved details will be lost.',
  'registrationForm.leaveDialog.success': 'Leave',
  'registrationForm.leaveDialog.title': 'Leave registration?',
  'registrationForm.mayBeReady.back': 'Back to the registration',
  'registrationForm.mayBeReady.content':
    'We received no confirmation of your registration. Try to log in. If that fails, send the registration again.',
  'registrationForm.mayBeReady.signIn': 'Log in',
  'registrationForm.mayBeReady.title': 'Your account may be ready',
  'registrationForm.progressBar.bonusText': 'You will see your bonuses at the end',
  'registrationForm.resumeFailed': 'We could not load your registration',
  'registrationForm.resumeRefused.content':
    'Log in again. If your registration is not complete, you can go on with it.',
  'registrationForm.resumeRefused.title': 'We cannot open this registration',
  'registrationForm.successMessage.buttonsSection.depositButton': 'Make a deposit',
  'registrationForm.successMessage.buttonsSection.homePageButton': 'Go to the home page',
  'registrationForm.successMessage.buttonsSection.or': 'or',
  'registrationForm.successMessage.getBonusText.bonusType': 'bonuses!',
  'registrationForm.successMessage.getBonusText.get': 'See your',
  'registrationForm.successMessage.hello': 'Welcome,',
  'registrationForm.successMessage.reel.dynamicTexts.bet': 'bet',
  'registrationForm.successMessage.reel.dynamicTexts.collect': 'collect',
  'registrationForm.successMessage.reel.dynamicTexts.deposit': 'deposit',
  'registrationForm.successMessage.reel.dynamicTexts.win': 'win',
  'registrationForm.successMessage.reel.staticText': 'Now',
  'registrationForm.termsAndConditions.generalDataProtectionRegulationInfo.links.privacyPolicy':
    'privacy policy',
  'registrationForm.termsAndConditions.generalDataProtectionRegulationInfo.links.termsAndConditions':
    'terms and conditions',
  'registrationForm.termsAndConditions.generalDataProtectionRegulationInfo.placeholder':
    'We process your data to open and run your account. Read more in our |ANCHOR:0| and |ANCHOR:1|.',
};
