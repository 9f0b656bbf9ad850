/**
 * Holds Polish chat texts: room names, the sign-in hint and the outcomes of two slip actions.
 * Repeating a bet copies selections from chat to the user's slip, while shareCoupon goes the other
 * way.
 */
export const sb_chat = {
  mainChat: 'Czat ogólny',
  matchChat: 'Czat meczu',
  couponsChat: 'Kupony',
  footer: 'Rozmawiaj z szacunkiem i graj odpowiedzialnie.',
  nonLoggersInfo: 'Zaloguj się, aby pisać na czacie.',
  betRepeatSuccess: 'Typy z czatu są już na Twoim kuponie.',
  openSlip: 'Zobacz kupon',
  betRepeatError: 'Nie udało się powtórzyć kuponu. Spróbuj ponownie.',
  'shareCoupon.messages.error': 'Nie udało się wysłać kuponu na czat. Spróbuj ponownie.',
  'shareCoupon.messages.success': 'Kupon jest już na czacie.',
};
