import { NavigationRouteContext } from '@react-navigation/core';
import { setConnected } from '@/kit/network';
import { QueryProvider } from '@/kit/query';
import { eventually, mount, pause } from '@/testing/mount';
import { withOperator } from '@/testing/operator';
import { useResumedSignUp } from './resume';

const operator = withOperator();
const SIGN_UP = '/rest/kelvaro/register/get/106';
const route = {
  key: 'registration',
  name: 'registration',
  params: { customerId: 106, token: 'R106' },
};

test('a sign-up that cannot be read is asked for again, and once it is there never more', async () => {
  const states: ReturnType<typeof useResumedSignUp>[] = [];
  function Resume() {
    states.push(useResumedSignUp());
    return null;
  }
  setConnected(true);
  await operator.control.fail({ path: SIGN_UP, code: 500 });
  await mount(
    <QueryProvider>
      <NavigationRouteContext value={route}>
        <Resume />
      </NavigationRouteContext>
    </QueryProvider>,
  );
  await eventually(() => expect(states.at(-1)?.hasFailed).toBe(true));
  expect(states.at(-1)?.isResuming).toBe(false);

  void states.at(-1)?.refetch();
  await eventually(() => expect(states.at(-1)?.resumed).toMatchObject({ step: 3 }));
  // A later answer would come over what has been typed since.
  setConnected(false);
  setConnected(true);
  await pause(200);
  expect(await operator.control.requests({ path: SIGN_UP })).toHaveLength(2);
});
