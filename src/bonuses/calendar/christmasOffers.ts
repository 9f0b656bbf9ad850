// What the calendar makes of the customer's offers. Its gifts are offers like any other, known only
// by their names: pick them with `findGifts` first, and give the other rules nothing else.
import { toPlainLetters } from '@/kit/plainLetters';
import type { OfferItemBase } from '@/session/balance';
import { OFFER_STATUSES } from '../model/vocabulary';
import { addDays, isSameLocalDay, toCalendarDateKey } from './localDays';
import { toOperatorDay } from './toOperatorDay';

type Gifts<Offer extends OfferItemBase> = readonly Offer[];

/** "Świąteczny" becomes "SWIATECZNY". */
const normalizeOfferName = (name: string) => toPlainLetters(name).toUpperCase();

/** `fragment` is the flag "calendarOfferName": a piece of every gift's name. */
export function isChristmasName(name: string | null | undefined, fragment: unknown): boolean {
  if (!name || !fragment || typeof fragment !== 'string') return false;
  return normalizeOfferName(name).includes(normalizeOfferName(fragment));
}

export function findGifts<Offer extends OfferItemBase>(
  offers: readonly Offer[],
  fragment: unknown,
): Gifts<Offer> {
  return offers.filter(({ offerName }) => isChristmasName(offerName, fragment));
}

/**
 * Today's gift, while it waits: it ends at some time of the next day. If none does by the phone's
 * calendar, the operator's decides: for a phone in New York the gift ends in the evening of its day.
 */
export function findTodaysGift<Offer extends OfferItemBase>(
  gifts: Gifts<Offer>,
  now: Date,
): Offer | undefined {
  const waiting = gifts.filter(isWaiting);
  return (
    waiting.find((gift) => endsTomorrow(gift, now)) ??
    waiting.find((gift) => endsOnOperatorsNextDay(gift, now))
  );
}

const endsTomorrow = ({ validTo }: OfferItemBase, now: Date) =>
  isSameLocalDay(validTo ?? 0, addDays(now, 1));

const endsOnOperatorsNextDay = ({ validTo }: OfferItemBase, now: Date) =>
  toOperatorDay(validTo ?? 0) === toOperatorDay(now.getTime()) + 1;

/** Expired or not: there is only one gift a day. */
function isCalendarTodayReceivedSelector(gifts: Gifts<OfferItemBase>, now: Date): boolean {
  return gifts.some((gift) => isChristmasOfferForDay(gift, now));
}

export function isCalendarTodayOpenable(today: {
  isSignedIn: boolean;
  hasGift: boolean;
  /** The active gifts and the past ones. */
  receivedGifts: Gifts<OfferItemBase>;
  /** The calendar has something else in store for today. */
  hasAction: boolean;
  now: Date;
}): boolean {
  // A visitor is always invited: the calendar itself will ask them to sign in.
  if (!today.isSignedIn) return true;
  if (today.hasGift) return true;
  return today.hasAction && !isCalendarTodayReceivedSelector(today.receivedGifts, today.now);
}

/** The day's gift has been received, and has not gone unused. */
export function isChristmasDayClaimedSelector(gifts: Gifts<OfferItemBase>, day: Date): boolean {
  return gifts.some(
    (gift) => isChristmasOfferForDay(gift, day) && !isCalendarOfferExpired(gift.offerStatus),
  );
}

/** One received gift for each day, in the order of the list. One that was used goes first. */
export function christmasOffersWithActivationSelector<Offer extends OfferItemBase>(
  gifts: Gifts<Offer>,
): Offer[] {
  const byDay = new Map<string, Offer>();
  for (const gift of gifts) {
    if (!gift.activationTime) continue;
    const day = toCalendarDateKey(new Date(gift.activationTime));
    const kept = byDay.get(day);
    const isBetter =
      isCalendarOfferExpired(kept?.offerStatus) && !isCalendarOfferExpired(gift.offerStatus);
    if (!kept || isBetter) byDay.set(day, gift);
  }
  return [...byDay.values()];
}

/**
 * Leaves out today's gift until the customer has opened it on the calendar, so that no list or
 * pop-up gives the surprise away. Yesterday's shows for as long as it can be taken. One that has
 * ended stays in the list until the server has been asked again, and among the pushed offers for
 * good: it is left out too.
 */
export function filterOutHiddenCalendarOffers<Offer extends OfferItemBase>(
  offers: readonly Offer[],
  { fragment, openedDays, now }: { fragment: unknown; openedDays: readonly string[]; now: Date },
): readonly Offer[] {
  const isOpened = openedDays.includes(toCalendarDateKey(now));
  return offers.filter((offer) => {
    if (!isWaiting(offer) || !isChristmasName(offer.offerName, fragment)) return true;
    // A gift without an end waits for whichever day is opened next.
    if (!offer.validTo) return isOpened;
    const isTodays = endsTomorrow(offer, now) || endsOnOperatorsNextDay(offer, now);
    return offer.validTo > now.getTime() && (isOpened || !isTodays);
  });
}

export function isChristmasOfferForDay({ activationTime }: OfferItemBase, day: Date): boolean {
  return Boolean(activationTime) && isSameLocalDay(activationTime ?? 0, day);
}

export function isCalendarOfferExpired(status: string | null | undefined): boolean {
  return (
    status === OFFER_STATUSES.OFFER_EXPIRED || status === OFFER_STATUSES.OFFER_ACTIVATION_EXPIRED
  );
}

const isWaiting = ({ offerStatus }: OfferItemBase) =>
  offerStatus === OFFER_STATUSES.AWAITING_ACTIVATION;
