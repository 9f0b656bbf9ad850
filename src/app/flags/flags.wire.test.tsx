/*
 * Runs the feature flags from the operator's answer through the store to a rendered menu. The
 * table at the start tests the rule for one switch alone. The later tests mount the provider,
 * which fills the shared store, and read the result through selectors. Both stores outlive a test,
 * so they are reset before each one.
 */
import { useEffect } from 'react';
import { eventually, mount } from '@/testing/mount';
import { withOperator } from '@/testing/operator';
import { initialState, useAuthStore } from '../auth';
import { DRAWER_ROUTES, useNavRoutes } from '../routes';
import { isSwitchedOn } from './access';
import {
  FEATURES,
  FeaturesProvider,
  isAllFeaturesActiveSelector,
  isFeatureActiveSelector,
  useFeaturesStore,
} from '.';

const operator = withOperator();

const jan = {
  customerId: 101,
  login: 'jan',
  email: 'jan@example.com',
  firstName: 'Jan',
  lastName: 'Nowak',
  mobileNumber: '600700801',
  language: 'pl',
  countryCode: 'PL',
  accountStatus: 1,
  sessionStart: 0,
};

beforeEach(() => {
  useAuthStore.setState(initialState);
  // The customer id needs no reset here: this store copies it from the auth store whenever it
  // changes there.
  useFeaturesStore.setState({ features: {}, isLoading: true });
});

// One entry that is no number voids the whole list, so [101,"x"] is off even for 101.
// Administrator ids are converted instead: "  101" counts as 101. An empty one becomes 0, but
// customer 0 is turned away before any list is read.
test.each([
  ['true', undefined, undefined, true],
  ['false', undefined, 101, false],
  [true, undefined, 101, false],
  ['yes', undefined, 101, false],
  ['[101,202]', undefined, 202, true],
  ['[101,202]', undefined, 303, false],
  ['[101,202]', undefined, undefined, false],
  ['["101"]', undefined, 101, false],
  ['[101,"x"]', undefined, 101, false],
  ['false', ['  101', 'abc'], 101, true],
  [undefined, ['101'], 101, true],
  ['false', '101', 101, false],
  ['[0]', [''], 0, false],
])(
  'the value %j with administrators %j, for customer %j: %j',
  (value, sysIds, customerId, isOn) => {
    expect(isSwitchedOn({ streamEnabled: value, sysIds }, 'streamEnabled', customerId)).toBe(isOn);
  },
);

test.each([{ status: 500 }, { body: null }, { body: ['true'] }])(
  'the answer %j ends the loading with every switch off, until the next try',
  async (answer) => {
    await operator.control.fail({
      method: 'GET',
      path: '/online-api/v1/features',
      times: 1,
      ...answer,
    });
    // The failure above is used up by the first request, so the next try finds the switch on.
    await operator.control.set({ features: { streamEnabled: 'true' } });
    const isOn = () =>
      isFeatureActiveSelector(FEATURES.STREAM_ENABLED)(useFeaturesStore.getState());

    await mount(<FeaturesProvider />);
    // The end of the loading is awaited first, because the untouched store would also pass the
    // check for off.
    await eventually(() => expect(useFeaturesStore.getState().isLoading).toBe(false));
    expect(isOn()).toBe(false);
    await eventually(() => expect(isOn()).toBe(true));
  },
);

test('flags that are handed in are there at the first render, and the server is not asked', async () => {
  const rendered: boolean[] = [];
  // Rendered after the provider as its sibling, so flags stored only in an effect would miss the
  // first entry.
  function Reader() {
    rendered.push(useFeaturesStore(isAllFeaturesActiveSelector([FEATURES.STREAM_ENABLED])));
    return null;
  }
  await mount(
    <>
      <FeaturesProvider features={{ streamEnabled: 'true' }} />
      <Reader />
    </>,
  );
  expect(rendered[0]).toBe(true);
  expect(useFeaturesStore.getState().isLoading).toBe(false);
  expect(await operator.control.requests({ path: '/online-api/v1/features' })).toEqual([]);
});

test('a menu follows the flags, and the customer for whom one is on', async () => {
  await operator.control.set({ features: { betCoreEnabled: 'false', fantasyEnabled: '[101]' } });
  let ids: string[] = [];
  function Menu() {
    const entries = useNavRoutes(DRAWER_ROUTES);
    // Without a dependency list this runs after each committed render, so `ids` follows the menu.
    useEffect(() => {
      ids = entries.map(({ id }) => id);
    });
    return <FeaturesProvider />;
  }

  await mount(<Menu />);
  await eventually(() =>
    expect(ids.slice(0, 5)).toEqual(['sports', 'live', 'virtual-sports', 'my-bets', 'gridora']),
  );

  // No flag changes here. The new customer id alone turns "[101]" on.
  useAuthStore.getState().signIn('S101', jan);
  await eventually(() => expect(ids).toContain('fantasy'));
  useAuthStore.getState().signOut();
  await eventually(() => expect(ids).not.toContain('fantasy'));
});
