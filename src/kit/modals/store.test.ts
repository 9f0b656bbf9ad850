/*
 * Drives the modal store through its public functions and reads the resulting stack back, bottom
 * modal first. All tests share the one store, so each starts from the stack that the clean-up
 * emptied. The last group hands snapshots of that stack to the functions that decide what is still
 * rendered.
 */
import { findLeaving, isSeen } from './presence';
import {
  clearModals,
  closeModal,
  openModal,
  openModalAsync,
  previousModalKeySelector,
  removeModal,
  resolveModal,
  topModalKeySelector,
  useModalsStore,
} from './store';

/**
 * Read anew on each call: a change puts a new list in the store and leaves lists read earlier as
 * they were.
 */
const stack = () => useModalsStore.getState().modals;
const keys = () => stack().map(({ key }) => key);
/**
 * Gives back the close functions in the order of the keys.
 */
const openAll = (...all: string[]) => all.map((key) => openModal(key, { content: key }));

// Also settles promises that a test left waiting.
afterEach(() => clearModals());

describe('opening', () => {
  test('a key that is held takes the new body and comes to the front as the same instance', () => {
    openAll('details', 'share', 'info');
    const id = stack()[0]?.id;

    openModal('details', { content: 'another bet' });

    expect(keys()).toEqual(['share', 'info', 'details']);
    expect(stack().at(-1)).toMatchObject({ id, body: { content: 'another bet' } });
    expect(topModalKeySelector(useModalsStore.getState())).toBe('details');
    expect(previousModalKeySelector(useModalsStore.getState())).toBe('info');
  });

  test('what changes nothing tells nobody', () => {
    const listener = jest.fn();
    const [closeGone] = openAll('gone', 'top');
    removeModal('gone');
    // Subscribed after the set-up, so that only the calls below can reach the listener.
    const stop = useModalsStore.subscribe(listener);

    openModal('unknown')();
    // Without a body a modal already on top keeps the list as it is; a body would make a new
    // opening and notify.
    openModal('top');
    removeModal('unknown');
    resolveModal(true);
    closeGone?.();
    clearModals(() => true);

    stop();
    expect(listener).not.toHaveBeenCalled();
    expect(keys()).toEqual(['top']);
  });
});

describe('closing', () => {
  test('a late close takes its own modal, not the one that came on top meanwhile', () => {
    const [closePassword] = openAll('verify-password', 'bonusFreebets');
    closePassword?.();
    expect(keys()).toEqual(['bonusFreebets']);

    // The key returns with a new opening number, so the first close function matches nothing.
    openAll('verify-password');
    closePassword?.();
    expect(keys()).toEqual(['bonusFreebets', 'verify-password']);
  });

  test('coming to the front does not make a new opening', () => {
    const [close] = openAll('regulations', 'other');
    // No body is given, so the entry moves up with its opening number and the first `close` still
    // fits.
    openModal('regulations');
    close?.();
    expect(keys()).toEqual(['other']);
  });

  test('the end of a session keeps the modals that it names', () => {
    openAll('liveChat', 'betSlip', 'details');
    clearModals((key) => key === 'liveChat');
    expect(keys()).toEqual(['liveChat']);
  });
});

describe('a modal that is waited for', () => {
  test.each<[string, () => void]>([
    ['closeModal', closeModal],
    ['removeModal', () => removeModal('question')],
    ['clearModals', () => clearModals()],
    ['the close of a body that replaced it', () => openModal('question', {})()],
  ])('settles with nothing after %s, which calls no onClose', async (_way, leave) => {
    const onClose = jest.fn();
    // The modal is on the stack as soon as this returns, so `leave` can run without waiting. A
    // body that replaces it takes over its `settle`, so closing that body settles this promise
    // too.
    const answer = openModalAsync('question', { onClose });
    leave();

    await expect(answer).resolves.toBeUndefined();
    expect(keys()).toEqual([]);
    expect(onClose).not.toHaveBeenCalled();
  });

  test('several of one key are answered newest first, each with its own answer', async () => {
    // Unlike `openModal`, this adds an entry even when the key is held, so three lie on the stack.
    const answers = [1, 2, 3].map(() => openModalAsync('offer-cancel-confirmation', {}));
    // Takes the third, which settles with nothing; `false` then goes to the second and `true` to
    // the first.
    removeModal('offer-cancel-confirmation');
    resolveModal(false);
    resolveModal(true);

    await expect(Promise.all(answers)).resolves.toEqual([true, false, undefined]);
  });
});

describe('flows', () => {
  test('cancelling the rejection of the documents leaves the documents', () => {
    const [, closeQuestion] = openAll('regulations', 'regulations-confirmation');
    // Moves the documents above the question, which `closeQuestion` then removes from beneath
    // them.
    openModal('regulations');
    closeQuestion?.();
    expect(stack()).toMatchObject([{ key: 'regulations', body: { content: 'regulations' } }]);
  });

  test('the way back from sharing leaves the details', () => {
    // The second `details` reuses the held entry and lifts it over `share-my-bet`, so two modals
    // remain, not three.
    openAll('details', 'share-my-bet', 'details');
    removeModal('share-my-bet');
    expect(keys()).toEqual(['details']);
  });

  test('declining to repeat a bet leaves the same details', async () => {
    openAll('details');
    const [details] = stack();
    const answer = openModalAsync('rebetting-modal', {});
    resolveModal(false);

    await expect(answer).resolves.toBe(false);
    expect(stack()).toHaveLength(1);
    // The very same object, not an equal one: removing another entry copies none of those that
    // stay.
    expect(stack()[0]).toBe(details);
  });

  test('a withdrawal that gave up two offers ends with its status alone', async () => {
    const withdrawal = openModalAsync('withdrawal-cancel-bonus', {});
    const offers = [1, 2].map(() => openModalAsync('offer-cancel-confirmation', {}));
    resolveModal(true);
    resolveModal(true);
    await expect(Promise.all(offers)).resolves.toEqual([true, true]);

    openAll('WithdrawalStatus');
    // The status on top waits for no answer, so the call passes over it and settles the withdrawal
    // beneath.
    resolveModal(true);

    await expect(withdrawal).resolves.toBe(true);
    expect(keys()).toEqual(['WithdrawalStatus']);
  });

  test('the late close of an accepted offer leaves the next offer', () => {
    const closeFirst = openModal('bonusFreebets', { content: 'first' });
    openModal('bonusFreebets', { content: 'second' });
    // The second body kept the entry's `id` but got a new opening number, so this finds nothing to
    // close.
    closeFirst();
    expect(stack()).toMatchObject([{ key: 'bonusFreebets', body: { content: 'second' } }]);
  });

  test('closing a modal shows the one under it again', () => {
    openAll('offer-cancel-confirmation', 'offer_exception_bet_in_play');
    closeModal();
    expect(keys()).toEqual(['offer-cancel-confirmation']);
  });
});

describe('what is rendered', () => {
  test('a modal is seen only through modals that let it show', () => {
    openAll('chat', 'betSlip', 'tax');
    // `betSlip` has only `tax` above it and is seen; `chat` also has `betSlip` above it and is
    // not.
    const seen = stack().filter((entry) => isSeen(stack(), entry, ({ key }) => key === 'tax'));
    expect(seen.map(({ key }) => key)).toEqual(['betSlip', 'tax']);
  });

  test('only the top modal slides away, and not once its key is opened again', () => {
    openAll('covered', 'top');
    const before = stack();
    clearModals();
    // Both modals have left, but only the last of `before` is taken over.
    const leaving = findLeaving([], before, stack());
    expect(leaving.map(({ key }) => key)).toEqual(['top']);

    openAll('top');
    // The new `top` has another `id`; the equal key is what ends the old one's leaving.
    expect(findLeaving(leaving, [], stack())).toEqual([]);
  });
});
