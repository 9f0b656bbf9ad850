/**
 * Supplies the single Polish label for fantasy matches.
 */
export const sb_fantasy = {
  fantasyMatches: 'Mecze fantasy',
};
