import { useQuery } from '@tanstack/react-query';
import axios, { type AxiosResponse } from 'axios';
import { useKycData } from '@/account';
import { usePersonalData } from '@/account/personal-data/usePersonalData';
import { connectAccountClient, UserApiClient } from '@/app/account';
import { useAuthStore } from '@/app/auth';
import { useBetSlipConfig } from '@/betslip/model';
import { useFooterConfig } from '@/footer/useFooterConfig';
import { isRecord } from '@/kit/data';
import { getQueryClient } from '@/kit/query';
import { useMessageData } from '@/messages/useMessageData';
import { useBankAccount } from '@/payments/withdrawal/useBankAccount';
import { fetchOfferList } from '@/session/balance';
import { eventually } from '@/testing/mount';
import { mountHook } from '@/testing/mountHook';
import { withOperator } from '@/testing/operator';
import { signIn } from '@/testing/signIn';
import { useTutorials } from '@/tutorials/useTutorials';

withOperator();
connectAccountClient({ getToken: () => useAuthStore.getState().token, onSessionEnded: jest.fn() });

const useBonuses = () =>
  useQuery({
    queryKey: ['bonuses'],
    queryFn: () => fetchOfferList({ isBonus: true, size: 10, offset: 0 }),
  });

let spoiltPath = '';
let spoiltField: string | undefined;
let fields: string[] = [];

/** Takes one field out of the answer that is looked at. */
function spoil(answer: AxiosResponse<unknown>) {
  if (answer.config.url?.includes(spoiltPath) && isRecord(answer.data)) {
    fields = Object.keys(answer.data);
    if (spoiltField) answer.data[spoiltField] = null;
  }
  return answer;
}
axios.interceptors.response.use(spoil);
UserApiClient.interceptors.response.use(spoil);

afterAll(() => getQueryClient().clear());

async function isRead(useAnswer: () => unknown) {
  getQueryClient().clear();
  await mountHook(useAnswer);
  const queries = () => getQueryClient().getQueryCache().getAll();
  await eventually(() =>
    expect(queries().some(({ state }) => state.status === 'pending')).toBe(false),
  );
  return queries().every(({ state }) => state.status === 'success');
}

// A field belongs here only if without it the answer would be wrong or of no use.
test.each<[path: string, useAnswer: () => unknown, needed: string[]]>([
  ['/customer/account/personal-data', usePersonalData, []],
  ['/customer/account/kyc', useKycData, ['accountStatus', 'documents', 'customerId']],
  ['/payment/user/bank', useBankAccount, ['accountId', 'accountNumber']],
  ['/notification/single', () => useMessageData('301'), ['taskId']],
  ['/offers/turnover/bonus', useBonuses, []],
  ['/betslip/config', useBetSlipConfig, []],
  ['/tutorials', useTutorials, []],
  ['/footer_config.json', useFooterConfig, []],
])('%s is read without any field but those that it needs', async (path, useAnswer, needed) => {
  await signIn('jan');
  getQueryClient().setDefaultOptions({ queries: { retry: false } });
  [spoiltPath, spoiltField] = [path, undefined];
  expect(await isRead(useAnswer)).toBe(true);

  const missed: string[] = [];
  for (const field of fields) {
    spoiltField = field;
    if (!(await isRead(useAnswer))) missed.push(field);
  }
  expect(fields.length).toBeGreaterThan(1);
  expect(missed.sort()).toEqual(needed.sort());
});
