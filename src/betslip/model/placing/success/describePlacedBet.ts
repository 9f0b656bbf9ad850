import type { Translate } from '@/app/i18n';
import type { BetSlipPlaceResponse } from '../schemas';

type Reply = Partial<BetSlipPlaceResponse>;

export function placedBetContent(reply: Reply, t: Translate) {
  const hasBadges = hasBonuses(reply);
  const count = reply.ticketCount;
  if (!reply.multiwin || !count) {
    const title = t('sb_betSlip:placed.title');
    return { hasBadges, isMultiwin: false, title, description: t('sb_betSlip:placed.description') };
  }

  const words = [
    count,
    t('sb_betSlip:placed.multiwin.firstLine.bet', { count }),
    t('sb_betSlip:placed.multiwin.firstLine.content.multiwin'),
    t('sb_betSlip:placed.multiwin.firstLine.content.placed', { count }),
  ];
  const description = t('sb_betSlip:placed.multiwin.secondLine');
  return { hasBadges, isMultiwin: true, title: words.join(' '), description };
}

/**
 * The win, and the lower one without the bonus or the split, which is shown struck out; 0 if there
 * is none.
 */
export function placedBetWin(reply: Reply) {
  const {
    maxPotentialReturnAfterTax = 0,
    totalAmountWithoutBonus = 0,
    totalAmountWithoutBonusAndMultiwin: asOneTicket = 0,
  } = reply;
  if (!reply.multiwin) {
    const amountWithoutBonus = hasBonuses(reply) ? totalAmountWithoutBonus : 0;
    return { maxPotentialReturnAfterTax, amountWithoutBonus, isHighlighted: true };
  }
  // Rounding each ticket by itself can also cost a grosz, which is nothing to show as a gain.
  const isHigher = maxPotentialReturnAfterTax > asOneTicket;
  const amountWithoutBonus = isHigher ? asOneTicket : 0;
  return { maxPotentialReturnAfterTax, amountWithoutBonus, isHighlighted: isHigher };
}

const hasBonuses = (reply: Reply) => Boolean(reply.bonusDetails?.activeBoosterType?.length);
