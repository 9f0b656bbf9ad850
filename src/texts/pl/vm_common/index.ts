/*
 * Builds the single flat table of common Polish texts by merging the section modules and adding
 * texts for login, password recovery, error codes, promotions, surveys and tutorials. The merge
 * runs once, when the module is loaded, and copies the properties, so a later change to a section
 * object does not reach the merged one. A key added to an imported section arrives here without
 * further edits, but a new section needs both an import and a spread.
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
 * On a duplicate key the later entry wins: a text in payments would replace one of the same name
 * from account, and the entries written out below replace both. TypeScript does not report a clash
 * between two spread sections, so check a new key against the other sections, above all under
 * shared prefixes such as account.limits and registrationForm.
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
  'forgotPasswordForm.continueBtn.last': 'Wyślij link',
  'forgotPasswordForm.email.placeholder': 'Adres e-mail',
  'forgotPasswordForm.error.notFound': 'Nie znaleźliśmy konta z tym adresem e-mail.',
  'forgotPasswordForm.success.subtitle':
    'Wysłaliśmy link do ustawienia nowego hasła. Jeśli go nie widzisz, zajrzyj do spamu.',
  'forgotPasswordForm.success.title': 'Sprawdź skrzynkę',
  'forgotPasswordForm.tabs.forgotPassword.sections.forgotPassword.subtitle':
    'Podaj adres e-mail przypisany do konta. Wyślemy na niego link do ustawienia nowego hasła.',
  'forgotPasswordForm.tabs.forgotPassword.sections.forgotPassword.title': 'Nie pamiętasz hasła?',
  'kpx.changePassword.errorCodes.wrongCustomerPassword': 'Nieprawidłowe hasło. Spróbuj ponownie.',
  'kpx.deposit.errorCodes.dailyDepositsLimitExceeded':
    'Ta wpłata przekracza Twój dzienny limit wpłat. Podaj niższą kwotę.',
  'kpx.deposit.errorCodes.depositTurnoverLimitExceeded':
    'Najpierw spełnij warunek obrotu: postaw kupony za wpłacone pieniądze.',
  'kpx.deposit.errorCodes.monthlyDepositsLimitExceeded':
    'Ta wpłata przekracza Twój miesięczny limit wpłat. Podaj niższą kwotę.',
  'kpx.login.errorCodes.accountBlockedByCustomer': 'To konto jest zablokowane na Twoją prośbę.',
  'kpx.login.errorCodes.accountBlockedTooManyLoginAttempts':
    'Konto jest tymczasowo zablokowane po kilku nieudanych próbach logowania. Spróbuj ponownie później.',
  'kpx.login.errorCodes.customerAccountIsBlocked': 'Twoje konto jest zablokowane.',
  'kpx.login.errorCodes.customerAccountIsNotActive': 'Twoje konto jest nieaktywne.',
  'kpx.login.errorCodes.customerInRegistrationProcess':
    'Rejestracja tego konta nie została jeszcze zakończona.',
  'kpx.login.errorCodes.customerRestrictionsExceptionCannotLogin':
    'Nie możesz się zalogować z powodu ograniczeń na koncie.',
  'kpx.login.errorCodes.invalidCustomerSession':
    'Nie udało się rozpocząć sesji. Sprawdź dane i zaloguj się ponownie.',
  'kpx.login.errorCodes.loggedInTimeExceededDay':
    'Twój dzienny limit czasu gry się skończył. Odnowi się jutro.',
  'kpx.login.errorCodes.loggedInTimeExceededMonth':
    'Twój miesięczny limit czasu gry się skończył. Odnowi się w przyszłym miesiącu.',
  'kpx.login.errorCodes.userAuthenticationNotSucceeded':
    'Nie udało się zalogować. Sprawdź login i hasło.',
  'kpx.login.errorCodes.wrongPassword': 'Nieprawidłowy login lub hasło.',
  'kpx.registration.errorCodes.4201': 'Ten login jest już zajęty. Wybierz inny.',
  'kpx.registration.errorCodes.4202': 'Ten adres e-mail jest już zajęty. Podaj inny.',
  'kpx.registration.errorCodes.4203': 'Ten numer telefonu jest już zajęty. Podaj inny.',
  'kpx.registration.errorCodes.4204': 'Konto z tym numerem PESEL już istnieje. Zaloguj się na nie.',
  'kpx.registration.errorCodes.4231': 'Ten kod jest nieprawidłowy. Sprawdź SMS i spróbuj ponownie.',
  'loginForm.actions.createAccount': 'Nie masz konta? <strong>Załóż konto</strong>',
  'loginForm.continueBtn.alternativeAction': 'Nie pamiętasz hasła?',
  'loginForm.continueBtn.last': 'Zaloguj się',
  'loginForm.login.errors.required': 'Wpisz login',
  'loginForm.login.placeholder': 'Login',
  'loginForm.passkey.accept': 'Utwórz klucz dostępu',
  'loginForm.passkey.content':
    'Utwórz klucz dostępu, a następnym razem zalogujesz się odciskiem palca, twarzą lub blokadą ekranu.',
  'loginForm.passkey.reject': 'Nie teraz',
  'loginForm.passkey.signIn': 'Zaloguj się kluczem dostępu',
  'loginForm.passkey.title': 'Loguj się szybciej <strong>bez hasła</strong>',
  'loginForm.password.errors.required': 'Wpisz hasło',
  'loginForm.password.placeholder': 'Hasło',
  'loginForm.tabs.login.sections.login.title': 'Zaloguj się',
  'newPasswordForm.continueBtn.last': 'Zapisz hasło',
  'newPasswordForm.error.expired': 'Ten link wygasł lub został już użyty. Poproś o nowy.',
  'newPasswordForm.password.placeholder': 'Nowe hasło',
  'newPasswordForm.success.subtitle': 'Możesz już zalogować się nowym hasłem.',
  'newPasswordForm.success.title': 'Hasło zmienione',
  'newPasswordForm.tabs.newPassword.sections.newPassword.subtitle':
    'Wybierz hasło, którego nie używasz nigdzie indziej.',
  'newPasswordForm.tabs.newPassword.sections.newPassword.title': 'Ustaw nowe hasło',
  'promotions.activePromotions': 'Aktualne',
  'promotions.completedPromotions': 'Zakończone',
  'promotions.loadingFailed': 'Nie udało się wczytać promocji',
  'promotions.seeDetails': 'Zobacz szczegóły',
  'surveys.csat.banner.button': 'Oceń nas',
  'surveys.csat.banner.close': 'Zamknij zaproszenie do ankiety',
  'surveys.csat.banner.text': 'Jak Ci się gra w aplikacji?',
  'surveys.csat.title': 'Twoja opinia',
  'surveys.withdraw.openConfirmation.acceptButton': 'Odpowiedz',
  'surveys.withdraw.openConfirmation.description':
    'Jak oceniasz wypłatę? Odpowiedź zajmie Ci chwilę.',
  'surveys.withdraw.openConfirmation.rejectButton': 'Nie teraz',
  'surveys.withdraw.title': 'Ankieta o wypłatach',
  'tutorial.another': 'Nie teraz',
  'tutorial.back': 'Wstecz',
  'tutorial.lastPage.fantasy': 'Zagraj w fantasy',
  'tutorial.lastPage.onboarding': 'Zacznij grać',
  'tutorial.next': 'Dalej',
  'tutorial.open': 'Zobacz, jak to działa',
  'tutorial.pause': 'Zatrzymaj film',
  'tutorial.play': 'Odtwórz film',
  'tutorial.return.fantasy': 'Zobacz, jak działają zakłady fantasy',
  'tutorial.skip': 'Pomiń',
  'tutorial.loadingFailed': 'Nie udało się wczytać filmu',
  'tutorial.video': 'Film instruktażowy',
  'tutorials.names.fantasy': 'Zakłady fantasy',
  'tutorials.names.onboarding': 'Pierwsze kroki',
  'tutorials.title': 'Samouczki',
};
