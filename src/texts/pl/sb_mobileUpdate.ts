/**
 * Holds the Polish app-update dialog texts, from the offer through downloading to failure and
 * retry. subtitleOptional merely recommends updating, while subtitleRequired says the app can't be
 * used further without it, so they must not be swapped. The changelog values contain <p> markup
 * and need rendering as HTML, unlike the plain titles and buttons.
 */
export const sb_mobileUpdate = {
  buttonLater: 'Później',
  buttonNow: 'Aktualizuj teraz',
  'changelog.description':
    '<p>Właśnie wydaliśmy aktualizację naszej aplikacji! Wprowadziliśmy wiele usprawnień, które sprawią, że korzystanie z niej będzie jeszcze szybsze i łatwiejsze. Zachęcamy do aktualizacji, aby korzystać z najnowszych funkcji już teraz!</p>',
  'changelog.title': '<p>Nowa wersja aplikacji Kelvaro już dostępna!</p>',
  downloading: 'Pobieranie aktualizacji',
  goToKelvaro: 'Przejdź do Kelvaro',
  pleaseTryAgain: 'Nie udało się zaktualizować aplikacji. Sprawdź połączenie i spróbuj ponownie.',
  somethingWentWrong: 'Coś poszło nie tak',
  subtitleOptional: 'Zaktualizuj aplikację, aby korzystać z najnowszych funkcji.',
  subtitleRequired: 'Aby dalej korzystać z aplikacji, zainstaluj jej najnowszą wersję.',
  title: 'Dostępna aktualizacja',
  tryAgain: 'Spróbuj ponownie',
};
