import { z } from 'zod';
import { askAccount } from '@/app/account';
import { PRODUCTION_DATE_FROM } from '@/app/constants';
import { DATE_FORMATS, formatDate } from '@/app/format';
import { getLanguage } from '@/app/i18n';
import { pageOf } from '@/kit/data';
import { OfferItemBaseSchema } from './offerItem';

/** Null stands for a list that was not asked for. */
const Offers = pageOf(OfferItemBaseSchema)
  .nullish()
  .transform((offers) => offers ?? []);
const OfferList = z.object({ active: Offers, history: Offers, queue: Offers });

const RunningOffers = z.object({ active: z.array(OfferItemBaseSchema) });

export interface OfferListQuestion {
  isBonus: boolean;
  /** Without it the offers of every status come. */
  status?: 'QUEUE' | 'ACTIVE' | 'HISTORY';
  size: number;
  offset: number;
}

/** Bonuses and free bets have the same calls, each below a path of its own. */
export const getOffersPath = (isBonus: boolean) =>
  isBonus ? '/offers/turnover/bonus' : '/offers/turnover/balance/freebet';

/** An offer that cannot be read is null, so that the length of a page still says whether it was full. */
export const fetchOfferList = (question: OfferListQuestion) => askOffers(OfferList, question);

/**
 * The running offer of a kind: there is never more than one. Nothing only where the server lists
 * none. What cannot be read throws, since a customer would lose sight of money that is theirs.
 */
export async function fetchRunningOffer(question: Pick<OfferListQuestion, 'isBonus' | 'status'>) {
  const { active } = await askOffers(RunningOffers, { ...question, size: 1, offset: 0 });
  return active[0];
}

function askOffers<S extends z.ZodType>(
  schema: S,
  { isBonus, status, size, offset }: OfferListQuestion,
) {
  const today = formatDate(Date.now(), DATE_FORMATS.FORMAT_BASIC_YEAR_MONTH_DAY, getLanguage());
  const path = [getOffersPath(isBonus), PRODUCTION_DATE_FROM, today, size, offset].join('/');
  return askAccount(path, schema, { params: { status } });
}
