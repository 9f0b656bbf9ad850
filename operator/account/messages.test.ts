/*
 * Follows the inbox of one customer through paging, a new message, opening it and the count of
 * unread ones, with the expected ids taken from the seeded messages.
 */
import { withOperator } from '../testing/withOperator';

const operator = withOperator();

const call = async (path: string, method?: string) =>
  (await operator.call(`/rest/kelvaro/notification/${path}`, undefined, 'S101', method)).body.data;

afterEach(async () => expect(await operator.control.complaints()).toEqual([]));

test('the inbox pages on, and a message is unread until it is opened', async () => {
  await operator.signIn('jan');
  const ids = async (query: string) =>
    (await call(`all?${query}`)).map(({ taskId }: { taskId: number }) => taskId);
  // The offset counts within the read messages, so the second page holds the three left after the
  // first 20.
  const [second, third] = [await ids('status=read&limit=20&offset=20'), await call('types')];
  expect([second, third.length]).toEqual([[323, 324, 325], 7]);

  await operator.control.customer({ id: 101, messages: [{ group: 'WARNINGS', subject: 'Nowa' }] });
  // The new message gets the highest id plus one, 325 + 1, and stands in front.
  expect(await ids('status=available&limit=20&offset=0')).toEqual([326, 301, 302]);
  expect(await ids('status=available&group=1&limit=20&offset=0')).toEqual([326, 302]);
  await call('set-read/326', 'PUT');
  expect(await call('single/326')).toMatchObject({ subject: 'Nowa', status: 'read', groupId: 1 });
  // Three were unread and one has been opened.
  expect(await call('count')).toEqual({ unreadCount: 2 });
});
