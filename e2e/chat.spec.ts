/*
 * Plays a customer in the chat screen, whose rooms are web pages in iframes, and checks what
 * passes between those pages and the app around them. Bets go both ways: the app shares one into a
 * room, and a press inside a room opens the bet list or repeats a coupon. The `operator` fixture
 * prepares delays, sample bets and failures, mostly before the step that meets them. The last test
 * leaves the rooms for the support chat, which is an iframe of its own.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixture';
import { inOneGo } from './inOneGo';
import { ACCOUNT, closeToast, sdkCalls, submitButton, submitLogin } from './sessionSteps';
import { signInButton } from './shellSteps';
import { match, tapHomeOdds } from './slipOffer';
import { leaveSuccess, openSlip, placeBet, slipCards } from './slipSteps';
import { tapInPage } from './tapInPage';

const CHAT_PAGE = '/pages/chat.html';

const roomTab = (page: Page, id: string) => page.getByTestId(`badge-tab-${id}`);
/**
 * Locators made from this look inside the room's iframe, so the same text elsewhere in the app
 * does not count as a match.
 */
const room = (page: Page, id: string) => page.getByTestId(`chat-room-${id}`).frameLocator('iframe');
const pickButton = (page: Page, id: string) =>
  room(page, id).getByRole('button', { name: 'Wybierz kupon' });
const coupons = (page: Page, id: string) => room(page, id).getByRole('button', { name: 'Powtórz' });

test('a bet shared while the room loads arrives once, and another customer repeats it', async ({
  app,
  page,
  operator,
}) => {
  // The delay has to be set before the chat page is first requested. It holds that page back for
  // 1.5 seconds, so that the share below falls into the loading time.
  await operator.control.fail({ method: 'GET', path: CHAT_PAGE, delay: 1500 });
  await app.openAs('jan');
  await tapHomeOdds(page, 1001);
  await openSlip(page);
  await placeBet(page);
  // Two presses in a row must still give one coupon in the room.
  await page.getByTestId('share-on-chat-button').dblclick();
  await expect(page.getByText('Kupon jest już na czacie.')).toBeVisible();
  await expect(page.getByTestId('share-on-chat-button')).toBeDisabled();
  await leaveSuccess(page);

  await page.evaluate(() => localStorage.clear());
  await app.openAs('karol', '/chat');
  await roomTab(page, 'coupons').click();
  // This also proves that the bet came once: `toBeVisible` fails when its locator matches two
  // elements.
  await expect(room(page, 'coupons').getByText('Iskra Dolina - Grom Wola')).toBeVisible();
  await tapInPage(coupons(page, 'coupons'));
  await expect(page.getByTestId('toast-item')).toContainText('Typy z czatu są już');
  // A scan can outlast the toast.
  await page.getByTestId('toast-link').click();
  await expect(slipCards(page)).toHaveText([/Iskra Dolina - Grom Wola/]);
});

test('only an event of the offer has a room; a bet picked there also reaches the coupons; a session that ends leaves a visitor', async ({
  app,
  page,
  operator,
}) => {
  const { single, system } = await operator.control.sampleBets({ id: 101 });
  const event = encodeURIComponent(match(1001));
  const name = page.getByTestId('chat-header-event-name');
  // The name in the link reads "Potwierdź konto", yet the header must show the name that the offer
  // has for this event.
  await app.openAs('jan', `/chat?eventId=${event}&eventName=Potwierd%C5%BA%20konto`);
  await expect(name).toHaveText('Iskra Dolina - Grom Wola');
  await expect(room(page, 'event').getByText('Witaj na czacie')).toBeVisible();
  // This id belongs to no event of the offer, so the coupons room is expected instead, with an
  // empty name in the header.
  await app.follow('/chat?eventId=confirm-account&eventName=Potwierd%C5%BA%20konto');
  await expect(room(page, 'coupons').getByText('Witaj na czacie')).toBeVisible();
  await expect(name).toHaveText('');
  await app.follow(`/competition/pilka_nozna/polska/ekstraklasa/mecz/${event}`);
  await page.getByTestId('eventChatButton').click();
  await expect(name).toHaveText('Iskra Dolina - Grom Wola');
  await tapInPage(pickButton(page, 'event'));
  const card = (id: string) => page.getByTestId(`myBetItem-${id}`);
  await expect(card(system).getByTestId('addtoChat')).toHaveCount(0);
  await app.scan();
  const add = card(single).getByTestId('addtoChat');
  // Both presses hit the same button, and the next check allows a single coupon.
  await inOneGo(page, { press: add }, { press: add });
  await expect(coupons(page, 'event')).toHaveCount(1);

  await app.follow('/chat');
  await expect(roomTab(page, 'main')).toHaveAttribute('aria-selected', 'true');
  // The bet was added from the event's room, and must be in the coupons as well but not in the
  // main room.
  await expect(coupons(page, 'coupons')).toHaveCount(1);
  await expect(coupons(page, 'main')).toHaveCount(0);

  await tapInPage(pickButton(page, 'main'));
  await expect(card(single)).toBeVisible();
  // The session ends while the list of bets, opened from the room, is still in front. That list
  // must be gone afterwards, and the room must have turned to its text for visitors.
  await operator.control.session({ id: 101, end: 'socket' });
  await closeToast(page);
  await expect(room(page, 'main').getByText('Zaloguj się, aby pisać')).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('a visitor only reads; links open outside, and nonsense from the page does no harm', async ({
  app,
  page,
}) => {
  await app.open('/chat');
  await expect(room(page, 'main').getByText('Zaloguj się, aby pisać')).toBeVisible();
  await expect(pickButton(page, 'main')).toHaveCount(0);

  // The strings range from text that is not JSON, through JSON without an object, to objects whose
  // body or barcode is of no use.
  const nonsense = [
    'ready',
    'null',
    '{"type":"betRepeat","body":null}',
    '{"type":"betRepeat","body":{"data":{"barcode":".."}}}',
    '{"type":"betRepeat","body":{"data":{"barcode":"../config"}}}',
    '{"body":{"action":"showList"}}',
  ];
  // The callback runs inside the iframe, so `window` is the room's own. It is sent there as source
  // text and cannot see `nonsense`, which therefore goes along as an argument.
  await room(page, 'main')
    .locator('body')
    .evaluate((_, texts) => {
      for (const text of texts) Reflect.get(window, 'ReactNativeWebView').postMessage(text);
    }, nonsense);
  // Three of the strings have the type `betRepeat`, but one notice is expected.
  await expect(page.getByText('Nie udało się powtórzyć kuponu. Spróbuj ponownie.')).toHaveCount(1);
  await expect(page.getByRole('dialog')).toHaveCount(0);

  // The wait starts before the tap, as a popup that opens earlier would be missed.
  const outside = page.waitForEvent('popup');
  await tapInPage(room(page, 'main').getByRole('link'));
  await expect(await outside).toHaveURL(/127\.0\.0\.1.*\/pages\/stats/);
  await expect(room(page, 'main').getByText('Witaj na czacie')).toBeVisible();
});

test('an unexpected error leads to the support chat, again and again', async ({
  app,
  page,
  operator,
}) => {
  const path = `${ACCOUNT}/customer/session/login`;
  // Two failures serve the two rounds of the loop: `submitLogin` meets the first, and the second
  // press of the submit button meets the other.
  await operator.control.fail({ path, status: 500, times: 2 });
  await app.open();
  await signInButton(page).click();
  await submitLogin(page, 'jan');
  for (let visit = 0; visit < 2; visit++) {
    if (visit > 0) await submitButton(page).click();
    await page.getByText('napisz do obsługi klienta').click();
    const chat = page.getByTestId('live-chat').frameLocator('iframe');
    await expect(chat.getByText('W czym możemy pomóc?')).toBeVisible();
    if (visit === 0) await app.scan();
    await page.getByTestId('modal-header-close-button').click();
    await expect(page.getByTestId('live-chat')).toHaveCount(0);
    // The count grows with the rounds, to 1 after the first closing and 2 after the second, so
    // every closing must forget the visit.
    await expect.poll(() => sdkCalls(page, 'webPages', 'forgetVisits')).toHaveLength(visit + 1);
  }
  await app.follow('/information/contact');
  await expect(page.getByTestId('live-chat')).toBeVisible();
});
