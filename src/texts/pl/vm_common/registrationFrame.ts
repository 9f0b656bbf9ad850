/**
 * Gives the Polish wording for the registration screens, as one flat object whose dotted keys are
 * plain strings, not nested paths. Some values are fragments that make sense only together, such
 * as "Sprawdź" with "bonusy!" or "A teraz" with the words of the reel. In the data protection
 * sentence |ANCHOR:0| and |ANCHOR:1| mark the places of links and must survive any rewording,
 * since texts.test.ts compares such marks between the languages. The two link texts are declined
 * to follow "w" in that sentence, so "regulaminie" cannot simply become "regulamin". Braces in a
 * value would be read as message parameters.
 */
export const registrationFrame = {
  'registrationForm.header': 'Rejestracja',
  'registrationForm.leaveDialog.cancel': 'Zostań',
  'registrationForm.leaveDialog.content': 'Niezapisane dane przepadną.',
  'registrationForm.leaveDialog.success': 'Przerwij',
  'registrationForm.leaveDialog.title': 'Przerwać rejestrację?',
  'registrationForm.mayBeReady.back': 'Wróć do rejestracji',
  'registrationForm.mayBeReady.content':
    'Nie dostaliśmy potwierdzenia rejestracji. Spróbuj się zalogować. Jeśli się nie uda, wyślij rejestrację jeszcze raz.',
  'registrationForm.mayBeReady.signIn': 'Zaloguj się',
  'registrationForm.mayBeReady.title': 'Twoje konto może być już gotowe',
  'registrationForm.progressBar.bonusText': 'Na końcu zobaczysz swoje bonusy',
  'registrationForm.resumeFailed': 'Nie udało się wczytać Twojej rejestracji',
  'registrationForm.resumeRefused.content':
    'Zaloguj się jeszcze raz. Jeśli rejestracja nie jest ukończona, wrócisz do niej.',
  'registrationForm.resumeRefused.title': 'Nie możemy otworzyć tej rejestracji',
  'registrationForm.successMessage.buttonsSection.depositButton': 'Wpłać pieniądze',
  'registrationForm.successMessage.buttonsSection.homePageButton': 'Przejdź na stronę główną',
  'registrationForm.successMessage.buttonsSection.or': 'lub',
  'registrationForm.successMessage.getBonusText.bonusType': 'bonusy!',
  'registrationForm.successMessage.getBonusText.get': 'Sprawdź',
  'registrationForm.successMessage.hello': 'Cześć,',
  'registrationForm.successMessage.reel.dynamicTexts.bet': 'obstaw',
  'registrationForm.successMessage.reel.dynamicTexts.collect': 'odbierz',
  'registrationForm.successMessage.reel.dynamicTexts.deposit': 'wpłać',
  'registrationForm.successMessage.reel.dynamicTexts.win': 'wygraj',
  'registrationForm.successMessage.reel.staticText': 'A teraz',
  'registrationForm.termsAndConditions.generalDataProtectionRegulationInfo.links.privacyPolicy':
    'polityce prywatności',
  'registrationForm.termsAndConditions.generalDataProtectionRegulationInfo.links.termsAndConditions':
    'regulaminie',
  'registrationForm.termsAndConditions.generalDataProtectionRegulationInfo.placeholder':
    'Przetwarzamy Twoje dane, aby założyć i prowadzić konto. Więcej przeczytasz w |ANCHOR:0| i |ANCHOR:1|.',
};
