import { z } from 'zod';
import { UserApiClient, useUserQuery } from '@/app/account';
import { useAuthStore } from '@/app/auth';
import { DATE_FORMATS, formatDate } from '@/app/format';
import { getLanguage } from '@/app/i18n';
import { getQueryClient } from '@/kit/query';
import { OfferItemBaseSchema } from '@/session/balance';

export const ACTIVE_FREEBETS_KEY = 'active_freebets';

/** No offer is older. */
const PRODUCTION_DATE_FROM = '2024-05-01';

const Offers = z.array(OfferItemBaseSchema);
const OfferList = z.object({ active: Offers, history: Offers, queue: Offers });

/** The id of the customer's running free bet, or null. */
export const useActiveFreebets = () =>
  useUserQuery({
    queryKey: [ACTIVE_FREEBETS_KEY],
    queryFn: fetchActiveFreebetId,
    errorCodes: () => ({ default: 'vm_common:account.bonuses.toast.freebetError' }),
  });

/** What `useActiveFreebets` last found for this session. Fetches nothing. */
export function betSlipGetFreebet(): string | null {
  const key = [ACTIVE_FREEBETS_KEY, useAuthStore.getState().token];
  return getQueryClient().getQueryData<number | null>(key)?.toString() ?? null;
}

async function fetchActiveFreebetId() {
  const today = formatDate(Date.now(), DATE_FORMATS.FORMAT_BASIC_YEAR_MONTH_DAY, getLanguage());
  const firstOffer = `/offers/turnover/balance/freebet/${PRODUCTION_DATE_FROM}/${today}/1/0`;
  const { data } = await UserApiClient.get<unknown>(firstOffer);
  return OfferList.parse(data).active[0]?.offerId || null;
}
