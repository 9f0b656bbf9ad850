/*
 * Mounts readers of the names, and in the last test the loader, against a test operator whose
 * requests can be counted and made to fail. A reader hands each result of the hook to `onRead`,
 * and the tests look at the latest one. The query client is shared between mounts, so several
 * reads in one test use one cache.
 */
import { useFeaturesStore } from '@/app/flags';
import { setConnected } from '@/kit/network';
import { getQueryClient, QueryProvider } from '@/kit/query';
import { forgetRecordedCalls, recordedCalls } from '@/platform/recorder';
import { eventually, mount, pause } from '@/testing/mount';
import { withOperator } from '@/testing/operator';
import {
  getSportHierarchyDetailsData,
  SportHierarchyDetailsLoader,
  useSportHierarchyDetails,
} from '..';

const operator = withOperator();
const onRead = jest.fn<void, [ReturnType<typeof useSportHierarchyDetails>]>();
const lastRead = () => onRead.mock.lastCall![0];

function Reader({ path }: { path: string }) {
  onRead(useSportHierarchyDetails(path));
  return null;
}

/**
 * Waits for the end of the first attempt, whether it succeeded or failed: `isFetched` is true in
 * both cases.
 */
async function read(path: string) {
  await mount(
    <QueryProvider>
      <Reader path={path} />
    </QueryProvider>,
  );
  await eventually(() => expect(lastRead().isFetched).toBe(true));
  return lastRead();
}

/**
 * Counts one of the three levels. They are requested together, so each fetch adds one here even
 * when another level fails.
 */
const requestsCount = async () =>
  (await operator.control.requests({ path: '/online-api/v1/hierarchy/sport' })).length;

beforeEach(() => {
  // Also drops the query's count of errors; with it kept, a failure in a later test would not be
  // reported.
  getQueryClient().clear();
  forgetRecordedCalls();
});

test('one fetch names every node, by path and by id; an e-sport takes the name of its group', async () => {
  const groupedEsports = { id: 'esport', name: 'E-sport', icon: 'pad', paths: ['ebasketball'] };
  useFeaturesStore.setState({ features: { groupedEsports } });

  const league = await read('pilka_nozna/polska/ekstraklasa');
  expect(league).toMatchObject({ name: 'Ekstraklasa', icon: 'Poland' });
  expect(league.findEntryNameByProperty('sportId', '1')).toBe('Piłka nożna');
  expect(league.findEntryNameByProperty('competitionId', undefined)).toBe('');
  // The group replaces only the name and the icon, so the sport id is still the node's own.
  expect(await read('ebasketball')).toMatchObject({ name: 'E-sport', icon: 'pad', sportId: '153' });
  expect(await read('nowhere')).toMatchObject({ name: '', icon: '' });

  expect(getSportHierarchyDetailsData()?.get('tenis')?.name).toBe('Tenis');
  expect(await requestsCount()).toBe(1);
});

test('a failure leaves all names empty, is reported once, and no reader asks again', async () => {
  await operator.control.fail({ path: '/online-api/v1/hierarchy/category', status: 500 });
  expect((await read('pilka_nozna')).name).toBe('');
  await read('tenis');
  await pause(50);

  expect(recordedCalls('reporter')).toHaveLength(1);
  expect(await requestsCount()).toBe(1);
});

test('after a failure the names are asked for again as soon as the connection returns', async () => {
  // Two failures: the first is for the reader, the second for the loader. The third request, after
  // the reconnection, succeeds.
  await operator.control.fail({ path: '/online-api/v1/hierarchy/category', status: 500, times: 2 });
  await read('tenis');
  await mount(<SportHierarchyDetailsLoader />);
  await eventually(async () => expect(await requestsCount()).toBe(2));
  await pause(50);

  setConnected(false);
  setConnected(true);
  await eventually(() => expect(lastRead().name).toBe('Tenis'), 700);
  expect(recordedCalls('reporter')).toHaveLength(1);
});
