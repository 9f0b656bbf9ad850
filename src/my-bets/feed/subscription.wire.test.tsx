/*
 * Drives the my-bets feed through a mounted list against the operator that `withOperator`
 * supplies. Each test signs in and adds its bets before it mounts the list, then moves prices,
 * scores, sessions or connections through `control`. What the feed makes of that is read back from
 * the store, mostly inside `eventually`, because the changes travel over a socket.
 */
import { connectAccountClient } from '@/app/account';
import { useAuthStore } from '@/app/auth';
import { setBackground } from '@/kit/background';
import { eventually } from '@/testing/mount';
import { withOperator } from '@/testing/operator';
import { signIn } from '@/testing/signIn';
import { getCashoutOfferAmount } from '../model/figures';
import { isOpenBet } from '../model/status';
import { getMyBet, useMyBetsStore } from '../model/store';
import { mountList, storedIds } from '../testing/mountList';

const operator = withOperator();
const path = '/online-api/v2/my-bets';
const marketId = 'of#op:match:1001#1';

async function addBets(count: number) {
  await signIn('jan');
  return operator.control.addBet({ id: 101, count, selections: [{ marketId, selectionId: '1' }] });
}

// A test whose own expectations pass still fails here if the operator has recorded a complaint.
afterEach(async () => expect(await operator.control.complaints()).toEqual([]));

test('after the background and after a lost line the offers move again, on every page', async () => {
  const { control } = operator;
  const [oldest] = await addBets(8);
  const { list } = await mountList(6);
  list().loadMore();
  await eventually(() => expect(storedIds()).toHaveLength(8));
  // The offer follows the price inversely: 17.556 / 1.05 = 16.72 and 17.556 / 4.2 = 4.18, so each
  // amount below proves which price has arrived.
  const expectOffer = (amount: number) =>
    eventually(() => expect(getCashoutOfferAmount(getMyBet(oldest!)!)).toBe(amount));

  // The price may change only once the connection is gone. Otherwise the old socket could still
  // deliver it, and nothing would show that coming back fetches what was missed.
  setBackground(true);
  await eventually(async () => expect(await control.connections({ path })).toEqual([]));
  await control.market({ id: marketId, selectionId: '1', price: 1.05 });
  setBackground(false);
  await expectOffer(16.72);

  // This time the line is cut from the operator's side while the app stays in front, so no change
  // of focus or background helps it to reconnect.
  await control.sockets({ action: 'drop', path });
  await control.market({ id: marketId, selectionId: '1', price: 4.2 });
  await expectOffer(4.18);
  // Neither the second page nor the two reconnections may leave an extra subscription behind.
  expect(await control.subscriptions({ path })).toHaveLength(1);
});

test('the next page skips no bet when some of the first have settled', async () => {
  const ids = await addBets(9);
  const { list } = await mountList(6);
  // Four of the six loaded bets stay open and three are not loaded yet. Asking for what follows
  // the sixth of the seven open bets would bring one and skip two.
  const won = storedIds().slice(0, 2);
  for (const entityId of won) await operator.control.bet({ entityId, status: 'WIN' });
  // The second settlement is sent last, so the test waits for that one. The bet is settled but
  // still in the store, until the next page is loaded.
  await eventually(() => expect(isOpenBet(getMyBet(won[1]!)!)).toBe(false));

  list().loadMore();
  await eventually(() => expect(storedIds()).toEqual(ids.filter((id) => !won.includes(id))));
});

test('a bet on a live match knows that it runs, and its score', async () => {
  await signIn('jan');
  const match = 'of#op:match:2001';
  const selections = [{ marketId: `${match}#1`, selectionId: '1' }];
  await operator.control.addBet({ id: 101, selections });
  await mountList(1);
  const matchInfo = () => useMyBetsStore.getState().events[match]?.matchInfo;
  // Not wrapped in `eventually`: the match must be known as live as soon as the list is mounted,
  // before any event update.
  expect(matchInfo()).toMatchObject({ eventStatus: 'LIVE' });
  await operator.control.event({ id: match, score: [7, 1] });
  await eventually(() => expect(matchInfo()?.matchScore).toMatchObject({ homeScore: 7 }));
});

test('"no bets" makes the app ask whether the session still counts', async () => {
  const onSessionEnded = jest.fn();
  connectAccountClient({ getToken: () => useAuthStore.getState().token, onSessionEnded });
  await addBets(1);
  // The session ends at the operator while the app still holds its token. A bet exists, so an
  // empty list alone does not mean that the customer has none.
  await operator.control.session({ id: 101, end: 'code' });
  await mountList(0);
  await eventually(() => expect(onSessionEnded).toHaveBeenCalledTimes(1));
});

test('leaving closes the socket and keeps the bets; signing out forgets them', async () => {
  await addBets(1);
  const { focus, blur } = await mountList(1);
  // Reads through the stored bet, so a null offer also shows that the bet itself was kept: without
  // a slip there would be nothing to read.
  const offer = () => getCashoutOfferAmount(getMyBet(storedIds()[0]!)!);
  const expectClosed = () =>
    eventually(async () => expect(await operator.control.connections({ path })).toEqual([]));

  blur();
  // Checked without waiting, since the offer must go at once on blur and not when the socket has
  // closed.
  expect(offer()).toBeNull();
  await expectClosed();
  focus();
  await eventually(() => expect(offer()).toBe(8.36));
  // Signing out happens with the list in focus, so here the lost token closes the socket and
  // empties the store, not a blur.
  useAuthStore.getState().signOut();
  await expectClosed();
  expect(storedIds()).toEqual([]);
});
