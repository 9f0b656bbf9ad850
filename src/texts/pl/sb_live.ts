export const sb_live = {
  favourite: 'Ulubione wydarzenie',
  'status.notStarted': 'Nierozpoczęty',
  'widget.h2h': 'Bezpośrednie spotkania',
  'widget.pitchTracker': 'Przebieg meczu',
  'widget.preview': 'Tabela rozgrywek',
  'widget.statistics': 'Statystyki',
  'widget.stream': 'Transmisja',
};
