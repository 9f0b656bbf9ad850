import { type ComponentType, Fragment, type ReactNode } from 'react';
import { useUnfinishedSignUp } from '@/app/auth';
import { setConnected } from '@/kit/network';
import { QueryProvider } from '@/kit/query';
import { createScreen } from '@/testing/createScreen';
import { eventually, mount, pause } from '@/testing/mount';
import { withOperator } from '@/testing/operator';
import { useResumedSignUp } from './resume';

const operator = withOperator();
const SIGN_UP = '/rest/kelvaro/register/get/106';

const offer = () => useUnfinishedSignUp.setState({ signUp: { customerId: 106, token: 'R106' } });
beforeEach(offer);

async function mountResume(Screen: ComponentType<{ children: ReactNode }> = Fragment) {
  const states: ReturnType<typeof useResumedSignUp>[] = [];
  function Resume() {
    states.push(useResumedSignUp());
    return null;
  }
  setConnected(true);
  await mount(
    <QueryProvider>
      <Screen>
        <Resume />
      </Screen>
    </QueryProvider>,
  );
  return () => states.at(-1);
}

test.each([{ code: 500 }, { status: 429 }])(
  'a sign-up that cannot be read (%j) is asked for again, and once it is there never more',
  async (failure) => {
    await operator.control.fail({ path: SIGN_UP, ...failure });
    const latest = await mountResume();
    await eventually(() => expect(latest()?.hasFailed).toBe(true));
    expect(latest()?.isResuming).toBe(false);

    void latest()?.refetch();
    await eventually(() => expect(latest()?.resumed).toMatchObject({ step: 3 }));
    // A later answer would come over what has been typed since.
    setConnected(false);
    setConnected(true);
    await pause(200);
    expect(await operator.control.requests({ path: SIGN_UP })).toHaveLength(2);
  },
);

test('a sign-up that the platform refuses is not asked for again', async () => {
  await operator.control.fail({ path: SIGN_UP, code: 423 });
  const latest = await mountResume();
  await eventually(() => expect(latest()).toMatchObject({ isRefused: true, hasFailed: false }));
});

test('a registration that is opened over a resumed one begins anew', async () => {
  const first = await mountResume();
  await eventually(() => expect(first()?.resumed).toMatchObject({ step: 3 }));
  const second = await mountResume();
  expect(second()).toMatchObject({ isResuming: false, resumed: undefined });
  expect(first()?.resumed).toMatchObject({ step: 3 });
});

test('a sign-up that is resumed a second time goes on where it stands by then', async () => {
  await operator.control.fail({ path: SIGN_UP, body: { nationality: 'PL' } });
  const { Screen, blur } = createScreen();
  const first = await mountResume(Screen);
  await eventually(() => expect(first()?.resumed).toMatchObject({ step: 1 }));
  blur();
  offer();
  const second = await mountResume();
  await eventually(() => expect(second()?.resumed).toMatchObject({ step: 3 }));
});
