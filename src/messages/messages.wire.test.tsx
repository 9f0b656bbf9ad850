/*
 * Runs the list hook and the single-message hook together against a test operator, and checks what
 * the list holds and how many pages it asked for. Each test mounts an inbox through openInbox,
 * loads pages, and reads a message by mounting the component that fetches it. The customer begins
 * with two messages and 58 more arrive before each test, which makes 60, or three pages of 20.
 */
import { connectAccountClient } from '@/app/account';
import { useAuthStore } from '@/app/auth';
import { getQueryClient, QueryProvider } from '@/kit/query';
import { eventually, mount } from '@/testing/mount';
import { withOperator } from '@/testing/operator';
import { signIn } from '@/testing/signIn';
import { useMessageData } from './useMessageData';
import { useMessagesData } from './useMessagesData';

const operator = withOperator();

connectAccountClient({ getToken: () => useAuthStore.getState().token, onSessionEnded: jest.fn() });

/**
 * Adds to the messages the customer already has; it does not replace them.
 */
const arrive = (count: number) =>
  operator.control.customer({
    id: 101,
    messages: Array.from({ length: count }, () => ({ group: 'REMINDERS', subject: 'Nowa' })),
  });

beforeEach(async () => {
  // The client is shared by all tests, and a loaded message never goes stale, so what one test
  // cached would otherwise answer the next.
  getQueryClient().clear();
  await signIn('jan');
  await arrive(58);
});

const path = '/rest/kelvaro/notification/all';
/**
 * Counts list requests only: single messages and the marking as read use other paths.
 */
const countAsked = async () => (await operator.control.requests({ path })).length;

/** The unread messages, and the one that lies open above them. */
async function openInbox() {
  // Records what the hook returned on each render. `list()` takes the last call, so call it afresh
  // after every wait: a kept result is a snapshot.
  const rendered = jest.fn<void, [ReturnType<typeof useMessagesData>]>();
  function List() {
    // Group 0 is a real choice that stands for all messages; only undefined would switch the query
    // off.
    rendered(useMessagesData('available', 0));
    return null;
  }
  function Message({ id }: { id: number }) {
    useMessageData(String(id));
    return null;
  }
  // Without an id no message is mounted. With one, the message loads and is then marked as read.
  const inbox = (id?: number) => (
    <QueryProvider>
      <List />
      {id && <Message id={id} />}
    </QueryProvider>
  );
  const screen = await mount(inbox());
  const list = () => rendered.mock.lastCall![0];
  const ids = () => list().messages.map(({ taskId }) => taskId);
  return {
    ...screen,
    list,
    ids,
    has: (count: number) => eventually(() => expect(ids()).toHaveLength(count)),
    // Updates the mounted tree, so the list keeps its state while the message opens next to it.
    read: (id: number) => screen.update(inbox(id)),
  };
}

// Of 60 unread messages one is read, so 59 different ids at the end prove that none was skipped or
// shown twice. The count stays at 2 after the reading because a long list is not fetched again.
test('a message that is read leaves a long list alone, and the next page skips none', async () => {
  const { list, ids, has, read } = await openInbox();
  await has(20);
  list().fetchMore();
  await has(40);
  const [first, second, ...others] = ids();
  await read(second!);
  await has(39);
  expect(ids()).toEqual([first, ...others]);
  expect(await countAsked()).toBe(2);

  list().fetchMore();
  await has(59);
  list().fetchMore();
  await eventually(() => expect(list().hasNextPage).toBe(false));
  expect(new Set(ids()).size).toBe(59);
});

// The delay keeps the third page under way while the message is read. The list must end with 59
// and without that message, whichever answer comes first.
test('a message that is read before the next page has come stays out, and none is skipped', async () => {
  const { list, ids, has, read } = await openInbox();
  await has(20);
  list().fetchMore();
  await has(40);
  const [first] = ids();
  await operator.control.fail({ path, delay: 500 });
  list().fetchMore();
  await read(first!);
  await has(59);
  expect(ids()).not.toContain(first);
});

// Ids count upwards and the newest message comes first, so the next arrival is the first id plus
// one. Requests add up as two pages, one for the pull, one for fetchMore and one for the second
// opening: five.
test('a list that is pulled or opened again asks for one page, and has what came meanwhile', async () => {
  const first = await openInbox();
  await first.has(20);
  first.list().fetchMore();
  await first.has(40);
  await arrive(1);
  const newest = first.ids()[0]! + 1;
  await first.list().refetch();
  await eventually(() => expect(first.ids()[0]).toBe(newest));
  expect(await countAsked()).toBe(3);

  first.list().fetchMore();
  await first.has(40);
  await first.read(newest);
  await first.has(39);
  await arrive(1);
  await first.unmount();
  const again = await openInbox();
  await eventually(() => expect(again.ids()[0]).toBe(newest + 1));
  expect(again.ids()).toHaveLength(20);
  expect(await countAsked()).toBe(5);
});

// The reset takes the 58 messages away, which leaves a list of one page. Reading a message fetches
// such a list again: 2 and 2 new ones, less the one read, make 3.
test('a short list also shows what came while one of its messages was read', async () => {
  await operator.control.reset({ running: false });
  await signIn('jan');
  const { ids, has, read } = await openInbox();
  await has(2);
  const [newest] = ids();
  await arrive(2);
  await read(newest!);
  await has(3);
  expect(ids()).not.toContain(newest);
});
