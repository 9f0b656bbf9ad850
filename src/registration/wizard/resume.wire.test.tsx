import { useUnfinishedSignUp } from '@/app/auth';
import { setConnected } from '@/kit/network';
import { QueryProvider } from '@/kit/query';
import { eventually, mount, pause } from '@/testing/mount';
import { withOperator } from '@/testing/operator';
import { useResumedSignUp } from './resume';

const operator = withOperator();
const SIGN_UP = '/rest/kelvaro/register/get/106';

beforeEach(() => useUnfinishedSignUp.setState({ signUp: { customerId: 106, token: 'R106' } }));

async function mountResume() {
  const states: ReturnType<typeof useResumedSignUp>[] = [];
  function Resume() {
    states.push(useResumedSignUp());
    return null;
  }
  setConnected(true);
  const screen = await mount(
    <QueryProvider>
      <Resume />
    </QueryProvider>,
  );
  return { latest: () => states.at(-1), screen };
}

test('a sign-up that cannot be read is asked for again, and once it is there never more', async () => {
  await operator.control.fail({ path: SIGN_UP, code: 500 });
  const { latest } = await mountResume();
  await eventually(() => expect(latest()?.hasFailed).toBe(true));
  expect(latest()?.isResuming).toBe(false);

  void latest()?.refetch();
  await eventually(() => expect(latest()?.resumed).toMatchObject({ step: 3 }));
  // A later answer would come over what has been typed since.
  setConnected(false);
  setConnected(true);
  await pause(200);
  expect(await operator.control.requests({ path: SIGN_UP })).toHaveLength(2);
});

test('a sign-up that the platform refuses is not asked for again, and forgotten with its screen', async () => {
  await operator.control.fail({ path: SIGN_UP, code: 423 });
  const { latest, screen } = await mountResume();
  await eventually(() => expect(latest()).toMatchObject({ isRefused: true, hasFailed: false }));
  await screen.unmount();
  expect(useUnfinishedSignUp.getState().signUp).toBeUndefined();
});
