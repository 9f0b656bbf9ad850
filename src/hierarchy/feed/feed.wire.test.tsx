/*
 * Follows replies about the sports tree from the socket to the selectors. The first two tests
 * mount real subscriptions and let `operator` drop the line or send messages; the later ones hand
 * replies straight to the handler. All of them share one store and judge the outcome by what its
 * selectors return.
 */
import { useFeaturesStore } from '@/app/flags';
import { getQueryClient, QueryProvider } from '@/kit/query';
import { OfferProvider } from '@/offer/provider';
import { withOfferApp } from '@/offer/testing/offerApp';
import { forgetRecordedCalls, recordedCalls } from '@/platform/recorder';
import { createScreen } from '@/testing/createScreen';
import { eventually, mount } from '@/testing/mount';
import {
  handleSportHierarchyMessages,
  sportHierarchyNameSelector,
  sportHierarchyPathsSelector,
  type SportHierarchySource,
  sportHierarchyTabsSelector,
  SportHierarchySubscriptionProvider as Subscription,
  useSportHierarchyStore,
} from '..';
import { detailsQuery } from '../names/query';
import { OWN_NODE } from '../tree/node';

const { operator, openQuestions } = withOfferApp();

const HANDLERS = [handleSportHierarchyMessages];
const SOCKET = '/online-api/v1/offer/notifications';

/**
 * Reads the store at the moment of the call, so a wait has to call it again on each try.
 */
const shown = (parent: string, source: SportHierarchySource) =>
  sportHierarchyPathsSelector(parent, source)(useSportHierarchyStore.getState());

/**
 * Builds a reply with valid live sports at the paths 's0', 's1' and so on. The given fields are
 * spread last, so a test can replace a path or spoil a single field.
 */
function setOf(...nodes: object[]) {
  const name = { name: 'Plain', localizedName: {} };
  const sport = { ...OWN_NODE, id: '1', type: 'SPORT', icon: '', parentPath: 'all-sports', name };
  const items = nodes.map((fields, index) => ({ ...sport, path: `s${index}`, ...fields }));
  return { type: 'R_LIVE_HIERARCHY', subscriptionId: 'any', path: 'all-sports', items };
}

// The store outlives a test, so nodes left by one would show up in the next.
beforeEach(() => useSportHierarchyStore.setState(useSportHierarchyStore.getInitialState()));

test('a focused screen keeps its levels of the three trees current, also over a lost line', async () => {
  const { Screen, blur } = createScreen();
  await mount(
    <QueryProvider>
      <OfferProvider notificationHandlers={HANDLERS}>
        <Screen>
          <Subscription path="pilka_nozna" />
          <Subscription path="esport/ebasketball" />
          <Subscription source="live" />
          <Subscription source="virtual" path="virtual-dogs" />
        </Screen>
      </OfferProvider>
    </QueryProvider>,
  );
  // Only three of the four subscriptions can bring nodes: the e-sport path asks the server
  // nothing, which is why it is missing from the open questions below as well.
  await eventually(() => {
    expect(shown('pilka_nozna', 'prematch')).toEqual(['pilka_nozna/polska', 'pilka_nozna/anglia']);
    expect(shown('virtual-dogs', 'virtual')).toEqual(['virtual-dogs/wyscigi/vdk']);
    expect(shown('all-sports', 'live')).toContain('darts');
  });

  await operator.control.sockets({ action: 'drop', path: SOCKET });
  // The exact list shows both that each question is asked again on the new line and that none is
  // open twice.
  await eventually(async () =>
    expect(await openQuestions()).toEqual([
      'Q_LIVE_HIERARCHY all-sports',
      'Q_PREMATCH_HIERARCHY pilka_nozna',
      'Q_VIRTUAL_PREMATCH_HIERARCHY virtual-dogs',
    ]),
  );
  // The id belongs to no subscription of this screen; the reply must take effect all the same,
  // because the tree is shared.
  const gone = { type: 'R_LIVE_HIERARCHY_DEACTIVATE', subscriptionId: 'other', path: 'darts' };
  await operator.control.send({ path: SOCKET, text: JSON.stringify(gone) });
  await eventually(() => expect(shown('all-sports', 'live')).not.toContain('darts'));

  blur();
  await eventually(async () => expect(await openQuestions()).toEqual([]));
});

test('flags that come after the tree still group its e-sports', async () => {
  const { Screen } = createScreen();
  await mount(
    <QueryProvider>
      <OfferProvider notificationHandlers={HANDLERS}>
        <Screen>
          <Subscription />
        </Screen>
      </OfferProvider>
    </QueryProvider>,
  );
  // The ungrouped tree has to be there first, or the flags would not be late and the test would
  // prove nothing.
  await eventually(() => expect(shown('all-sports', 'prematch')).toContain('ebasketball'));

  const group = { id: 'esport', name: 'E-sport', icon: '', ids: ['153'], paths: ['ebasketball'] };
  // The new flag makes the subscription ask again, and the nodes are grouped as they arrive:
  // 'esport' takes the place of 'ebasketball'.
  useFeaturesStore.setState({ features: { groupedEsports: group } });
  await eventually(() => expect(shown('all-sports', 'prematch')).toContain('esport'));
  expect(shown('all-sports', 'prematch')).not.toContain('ebasketball');
  // Only the tree's store is reset before each test, so the flags are put back here.
  useFeaturesStore.setState({ features: {} });
});

// An empty translation counts as a missing one, and the fallback is the plain name, not another
// language.
test.each([
  [{ pl: 'Polska', en: 'English' }, 'Polska'],
  [{ pl: '', en: 'English' }, 'Plain'],
  [{ en: 'English' }, 'Plain'],
  [null, 'Plain'],
])('in Polish a node named %j is called %s', (localizedName, expected) => {
  handleSportHierarchyMessages(setOf({ name: { name: 'Plain', localizedName } }));
  const select = sportHierarchyNameSelector('all-sports', 'live', 's0');
  expect(select(useSportHierarchyStore.getState())).toBe(expected);
});

test('a sport without a name, an icon or a count stays, under its name in the dictionary', async () => {
  // The dictionary must be in the cache before the names are read. It knows 'tenis' but not 'new',
  // whose name therefore stays empty.
  await getQueryClient().fetchQuery(detailsQuery('pl'));
  const odd = { name: null, icon: null, iconType: null, outrightCounter: null };
  handleSportHierarchyMessages(setOf({ ...odd, path: 'tenis' }, { ...odd, path: 'new' }));
  const tabs = sportHierarchyTabsSelector('all-sports', 'live')(useSportHierarchyStore.getState());
  expect(tabs).toMatchObject([{ name: 'Tenis', icon: 'tennis' }, { name: '' }]);
});

test('an odd node is reported, and costs only itself; a reply of another feed is passed on', () => {
  // False tells the caller that the reply was not taken; the tree must be untouched.
  expect(handleSportHierarchyMessages({ ...setOf({}), type: 'R_EVENT_DETAILS' })).toBe(false);
  expect(shown('all-sports', 'live')).toEqual([]);

  // The second node loses its `order` and is dropped, while 's0' is kept. The reply still counts
  // as handled, with one report.
  expect(handleSportHierarchyMessages(setOf({}, { order: undefined }))).toBe(true);
  expect(shown('all-sports', 'live')).toEqual(['s0']);
  expect(recordedCalls('reporter')).toHaveLength(1);
  // The report was expected, so it is not left behind in the recorder.
  forgetRecordedCalls();
});
