export const sb_live = {
  favourite: 'Ulubione wydarzenie',
  'status.notStarted': 'Nierozpoczęty',
};
