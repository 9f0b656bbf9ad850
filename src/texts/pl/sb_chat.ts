export const sb_chat = {
  'shareCoupon.messages.error': 'Nie udało się udostępnić kuponu. Spróbuj ponownie.',
  'shareCoupon.messages.success': 'Kupon został udostępniony na czacie',
};
