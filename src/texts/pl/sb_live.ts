/**
 * Names the live section's Polish labels: favourites, match status, the empty state and match
 * widgets. Go by the value rather than the key when reusing one, since widget.preview reads as a
 * competition table.
 */
export const sb_live = {
  favourite: 'Ulubione wydarzenie',
  favourites: 'Ulubione',
  noLiveSports: 'Brak wydarzeń na żywo',
  noLiveSportsInfo: 'Teraz nic się tu nie dzieje. Zajrzyj później lub sprawdź nadchodzące mecze.',
  'status.live': 'Na żywo',
  'status.notStarted': 'Nierozpoczęty',
  virtualTennisAtp: 'Wirtualny tenis - Legendy',
  'widget.h2h': 'Bezpośrednie spotkania',
  'widget.pitchTracker': 'Przebieg meczu',
  'widget.preview': 'Tabela rozgrywek',
  'widget.statistics': 'Statystyki',
  'widget.stream': 'Transmisja',
};
