// One customer's visit, in order: each test goes on where the one before has stopped.
import './loadApp';
import { fireEvent, screen, within } from '@testing-library/react-native/pure';
import { StyleSheet } from 'react-native';
import { goOnWithSignUp } from '@/app/auth';
import { READING_MS } from '@/app/money';
import { useBetSlipStore } from '@/betslip/model';
import { pick } from '@/betslip/model/testing/play';
import { pause } from '@/testing/mount';
import { LEGACY_PATH } from '../operator/offer/feeds/paths';
import { App, focusedScreen, screenOf } from './app';
import { mountOnPhone, press, tellOneStory, type, until } from './drive';
import { EVENT_LINK, LIVE_EVENT_LINK, PAYMENT_PAGE_LINK } from './links';
import { device, emit } from './native/bridge';
import { fileSystem } from './native/fileSystem';
import { sendBackKey, sendLink } from './native/system';
import { byId, byText, control, openLink, signIn, SLIDE_MS, startApp, visitSheet } from './visit';

tellOneStory();

/**
 * Names the match in two places: in the test id of its card and, with #1 added, as the market
 * whose price the operator moves.
 */
const MATCH = 'of#op:match:1001';

/**
 * Looks inside one card, because queryByTestId throws when several elements match. The tree is
 * read anew at each call, so the function can be polled with until and does not hold on to an
 * element that has been replaced. Without the card it gives null.
 */
function firstPrice() {
  const card = screen.queryByTestId(`base-event-wrapper-${MATCH}`);
  return card && within(card).queryByTestId('selection.1');
}

/**
 * Returns a function, since until calls its argument again and again.
 */
const showsPrice = (price: string) => () => {
  const button = firstPrice();
  return button && within(button).queryByText(price);
};

/** A market's price, by what a screen reader hears. */
const price = (label: RegExp) => () => screen.queryAllByLabelText(label)[0];

test('the app starts, asks about tracking and shows prices in its real styles', async () => {
  await startApp();
  await until(showsPrice('2.10'));
  // The price is found only when the launch layer no longer covers it.
  expect(device.isSplashShown).toBe(false);
  expect(screen.queryByTestId('boot-splash')).toBeNull();
  // flatten merges the heading's styles into one object in which later entries win, so the check
  // sees the values that apply.
  expect(
    StyleSheet.flatten(screen.getByRole('heading', { name: 'Popularne' }).props.style),
  ).toMatchObject({
    fontFamily: 'Inter',
    color: '#ffffff',
  });
});

test('a price moves', async () => {
  // Changes selection 1 of market of#op:match:1001#1, the price that firstPrice finds. Later tests
  // count on 2.20.
  await control.market({ id: `${MATCH}#1`, selectionId: '1', price: 2.2 });
  await until(showsPrice('2.20'));
});

test("the home page has its tips, and a combo's details open", async () => {
  await until(byId('bbotd-item-5'));
  await until(byText('Nowak'));
  await press(() => screen.queryAllByTestId('cotd-details-button')[0]);
  await until(() => screen.queryAllByRole('heading', { name: 'Pewniaki' })[0]);
  sendBackKey();
  // Lets the sheet slide out before the next test goes on in the same app.
  await pause(SLIDE_MS);
});

test('a pull on the live list asks for its events anew, and for nothing twice', async () => {
  // The quotes are part of the search. It finds a subscription to Q_EVENTS as well as the
  // Q_UNSUBSCRIBE message that names it.
  const isAboutList = ({ text }: { text: string }) => text.includes('"Q_EVENTS"');
  const sent = async () => (await control.texts()).filter(isAboutList);
  await openLink('/live', 'Polska - Ekstraklasa');
  const before = (await sent()).length;

  // Calls the list's own refresh handler, as no finger pulls here.
  screen.getByTestId('live-list').props.refreshControl.props.onRefresh();
  // Two messages are due: one that ends the old subscription and one that starts the new.
  await until(async () => (await sent()).length >= before + 2);
  await until(byId('event_live_of#op:match:2001'));
  // Looks only at what was sent since the pull. The exact comparison fails on a wrong order and on
  // a message sent twice.
  const types = (await sent()).slice(before).map(({ text }) => JSON.parse(text).type);
  expect(types).toEqual(['Q_UNSUBSCRIBE', 'Q_EVENTS']);
  // Checks what is still open at the operator, where a subscription left behind would show.
  // Sorting makes the order of opening irrelevant.
  const open = (await control.subscriptions()).map(({ type }) => type);
  expect(open.filter((kind) => /EVENTS|HIERARCHY|POPULAR/.test(kind)).sort()).toEqual([
    'Q_EVENTS',
    'Q_LIVE_HIERARCHY',
  ]);
  await openLink('/', 'Popularne');
});

test.each([
  ['/competition/margin-zero', 'margin-zero-list', '/betting-offer/configuration/margin', '2.24'],
  ['/', 'home-page', '/cdn/bot_config.json', '2.20'],
])('a pull on %s asks anew, and its bound odds stay meanwhile', async (link, list, path, price) => {
  // Counts the requests for one path so far. A higher count after the pull shows that the app has
  // asked again.
  const asked = async () => (await control.requests()).filter((it) => it.path.endsWith(path));
  // Gives the element itself, not its text, because the check below compares identities. On the
  // home page the price is sought in one banner, elsewhere in the whole list.
  function boundPrice() {
    const holder = link === '/' ? 'carousel-item-b2' : list;
    // A banner that is not in front is hidden from screen readers.
    const hidden = { includeHiddenElements: true };
    const view = screen.queryByTestId(holder, hidden);
    return view && within(view).queryByText(price, hidden);
  }
  await openLink(link, price);
  const priceBefore = await until(boundPrice);
  const askedBefore = (await asked()).length;

  // Slows the feed by three seconds, so that the check below runs before fresh odds can arrive.
  await control.sockets({ action: 'lag', path: LEGACY_PATH, ms: 3000 });
  screen.getByTestId(list).props.refreshControl.props.onRefresh();
  await until(async () => (await asked()).length > askedBefore);
  await pause(100);
  // Null would mean that the odds have vanished, and the same element that the refresh has rebuilt
  // nothing. Just a price in a new element passes.
  expect([null, priceBefore].includes(boundPrice())).toBe(false);
  // The operator serves the following tests too, so the lag must not outlive this one.
  await control.sockets({ action: 'accept', path: LEGACY_PATH });
});

// Customer 107 stays signed in from here to the test that logs out, and the tests between rely on
// it.
test('the customer signs in, and leaves the free bet that pops up for later', signIn);

test('the customer places a bet', async () => {
  await press(firstPrice);
  // Waits for the selection to be marked before opening the slip that should contain it.
  await until(() => firstPrice()?.props.accessibilityState.selected);
  await press(byId('betSlipBanner'));
  await until(byId('betPlacementButton'));
  await pause(SLIDE_MS);

  // The keyboard brings the chips. What is typed over one counts without a pause.
  fireEvent(screen.getByTestId('amount-input'), 'focus');
  // No real keyboard opens here, so its event is sent by hand. screenY is the keyboard's upper
  // edge: on the screen of 800 it leaves 260 below.
  emit('keyboardDidShow', { endCoordinates: { screenY: 540 } });
  await press(byId('badge-tab-20'));
  // The amount for a stake of 20 at 2.20, less 12 percent: 20 × 0.88 × 2.20 = 38.72.
  await until(byText('38,72'));
  // Typed with a decimal comma, the stake must reach the operator as the number 12.5, and not as
  // the 20 of the chip.
  await type(byId('amount-input'), '12,5');
  await press(byId('betPlacementButton'));
  await until(byId('couponCreated'));
  emit('keyboardDidHide', {});
  expect(await control.bets()).toMatchObject([{ stake: 12.5 }]);

  await press(byId('close'));
  // Compares with false on purpose: while the card is missing the value is undefined, which must
  // not pass for an unselected price.
  await until(() => firstPrice()?.props.accessibilityState.selected === false);
});

test('the customer shares the bet, and its link opens the preview', async () => {
  await openLink('/my-bets', 'Powtórz');
  await press(byId('share-my-bet-button'));
  await until(byId('shared-my-bet-summary-box'));
  await pause(SLIDE_MS);
  await press(byId('copy-link-button'));
  // Index 0 holds as long as no earlier test shares anything.
  const text = await until(() => device.sharedTexts[0]);
  // The shared text may have words before the link. All from "http" to the end is taken, so the
  // link has to come last.
  sendLink(text.slice(text.indexOf('http')));
  await until(byText('Udostępniony kupon'));
  await until(byText('Możliwa wygrana'));
  await pause(SLIDE_MS);
  sendBackKey();
  // Both are needed: the preview has gone, and the screen beneath is the home page.
  await until(() => !byText('Udostępniony kupon')() && focusedScreen() === screenOf('/'));
});

test('a fuller slip renders its bonuses, systems and settings', async () => {
  // Fills the slip through its store, without presses. Toggling adds the three picks because the
  // slip was emptied after the bet before.
  useBetSlipStore.getState().toggleSelections([pick(1001), pick(1002), pick(1003)]);
  await press(byId('betSlipBanner'));
  await until(byId('receivedTaxFree'));
  await pause(SLIDE_MS);
  await press(byId('tab-system'));
  // Each pair is the button that opens a sheet and the one that closes it again. The pause between
  // them is needed, as a sheet takes no press while it slides.
  for (const [opener, closer] of [
    ['selectCombinationInput', 'systemsCancelButton'],
    ['infoIcon', 'betslip-settings-cancel'],
  ] as const) {
    await press(byId(opener));
    await pause(SLIDE_MS);
    await press(byId(closer));
  }
  // Leaves an empty slip to the later tests. The sheet closes along with it.
  await press(byId('clearAllButton'));
  await until(() => !screen.queryByTestId('betSlipSheet'));
});

test('the back key closes a screen, not the app', async () => {
  // Waits for an amount with a decimal comma, such as 12,50.
  await openLink('/profile', /\d,\d\d/);
  sendBackKey();
  await until(() => focusedScreen() === screenOf('/'));
  // hasLeftApp turns true when the app passes the back key on to the system's default handler, so
  // false means that the app dealt with it.
  expect(device.hasLeftApp).toBe(false);
});

test('the back key closes the drawer, and a row of it leads on', async () => {
  const menu = byId('top-bar-hamburger-icon');
  // The panel tells a screen reader of its opening from the UI thread, which Jest does not have.
  const inDrawer = (testId: string) => () =>
    screen.queryByTestId(testId, { includeHiddenElements: true });
  // Reads the state from the menu button, and gives undefined while the button is not there.
  const isOpen = () => menu()?.props.accessibilityState.expanded;
  await press(menu);
  await until(isOpen);
  await until(inDrawer('footer-social-link-0'));
  sendBackKey();
  await until(() => !isOpen());
  expect(device.hasLeftApp).toBe(false);

  await press(menu);
  await press(() => screen.queryByText('OBSERWUJ NAS', { includeHiddenElements: true }));
  await press(inDrawer('menu-navigation-item-live'));
  // Waits for the drawer to close as well, or it could still cover the screen when the next test
  // presses.
  await until(() => focusedScreen() === screenOf('/live') && !isOpen());
});

test('a tab leads home, and the funds lead to the deposit', async () => {
  // Starts from the live screen, where the drawer has led.
  await press(byId('bottomBarButtonpopular'));
  await until(() => focusedScreen() === screenOf('/'));
  await press(byId('funds-button'));
  await until(byId('funds-freebet'));
  await pause(SLIDE_MS);
  await press(byId('funds-action-button'));
  await until(() => focusedScreen() === screenOf('/profile/deposit'));
  // The focus can change before the sheet has gone, so its end is awaited separately.
  await until(() => !screen.queryByTestId('funds-modal-content'));
});

test("the customer pays on the provider's page, whose way back the app takes over", async () => {
  await openLink('/', 'Popularne');
  // No link opens a payment page: it leads to the form.
  sendLink(`kelvaro:/${PAYMENT_PAGE_LINK}`);
  await until(() => focusedScreen() === screenOf('/profile/deposit'));
  await press(byText('50 PLN'));
  await press(byId('deposit-button'));
  const page = await until(() => screen.queryByLabelText('Strona internetowa'));
  // Takes the payment's number and the return address out of the page's address: from
  // "id=12&return=app%3A" come "12" and "app%3A". The second group runs to the end, so return must
  // be the last parameter. The empty array keeps a failed match from throwing here.
  const [, id, callbackUrl] = /id=(\d+)&return=(.+)/.exec(page.props.source.uri) ?? [];
  // The payment is settled at the operator before the way back is taken, so that the app finds it
  // successful on its return.
  await control.payment({ id: Number(id), status: 'SUCCESS' });

  const url = decodeURIComponent(callbackUrl ?? '');
  // The web view loads nothing under Jest, so the request to open the return address is fired by
  // hand. The app has to recognise it and show its own confirmation.
  fireEvent(page, 'shouldStartLoadWithRequest', { nativeEvent: { url, lockIdentifier: 1 } });
  await until(byText('Wpłata przyjęta'));
  expect(focusedScreen()).toBe(screenOf('/profile/deposit'));
  await pause(READING_MS);
  sendBackKey();
  await until(() => !byText('Wpłata przyjęta')());
});

test('the customer finds a market of each strategy', async () => {
  await openLink(EVENT_LINK, 'Suma goli');
  await press(byId('badge-tab-handicap'));
  // Matches a label in which the handicap stands before a colon and the price, as in "… +1.5: …".
  await until(price(/ \+1\.5: /));

  // The list renders only its first rows here, so the search brings each card to the top.
  await press(byId('search-markets-thumbnail'));
  // Maps a search text to a test id that its result must render, one for each way of showing a
  // market.
  const shownBySearch = {
    'liczba goli': 'goalsRenderingOddsButton',
    'dokładny wynik': 'anyOtherScoreSelectionButton',
    połowa: 'totalsGroupedRendering-tab0',
    strzelec: 'marketScorerRowOddsButton.sr:player:7',
    'gole drużyny': 'grouped-markets-rendering-strategy',
    'handicap 0:1': 'three-way-grouped-rendering-strategy',
    'suma goli drużyny': 'grouped-markets-inline-tabs-rendering-strategy',
    różnica: 'group-by-selections-rendering-strategy',
    'bez marży': 'marginZeroBadge',
    kartki: 'advanced-player-rendering-strategy',
  };
  for (const [text, testId] of Object.entries(shownBySearch)) {
    await type(byId('search-bar'), text);
    await until(() => screen.queryAllByTestId(testId)[0]);
    // A card without any price would satisfy the line above, so an element whose id ends in "odds"
    // is required too.
    await until(() => screen.queryAllByTestId(/odds$/i)[0]);
  }
});

// Goes on at the event that the market search has left open. visitSheet closes each sheet before
// the next opener is pressed.
test("the customer opens the top player's three sheets", async () => {
  await press(byId('top-player-tab-shots'));
  await visitSheet('top-player-show-more', 'top-player-markets-modal');
  await visitSheet('top-player-picker', 'top-player-picker-modal');
  await visitSheet('marketTooltipTrigger', 'top-player-tooltip-modal');
});

test("the customer opens the event's statistics and its bet builder", async () => {
  await press(byId('tab-STATISTICS'));
  await until(byId('statistics-frame'));
  await press(byId('tab-BETBUILDER'));
  await visitSheet('betBuilderTrigger', 'closeBetBuilderModal');
  await press(() => screen.queryAllByTestId('marketTooltipTrigger')[0]);
  await until(byText('How many goals will fall in regular time.'));
  sendBackKey();
  await until(() => !screen.queryByTestId('marketTooltipModalContent'));
  // The back key was pressed for two sheets. Had one press gone to the screen instead, the event
  // would no longer be in front.
  expect(focusedScreen()).toBe(screenOf(EVENT_LINK));
});

test("the customer opens a live event's panels and sheets", async () => {
  await openLink(LIVE_EVENT_LINK, 'Suma goli');
  // This star is what the favourites tab is checked for at the end of the test.
  await press(() => screen.queryAllByTestId('favouriteLiveEventIcon')[0]);
  for (const [tab, panel] of [
    ['stream', 'liveStream'],
    ['pitchTracker', 'live-event-pitch-tracker'],
  ] as const) {
    // Opening the second panel last matters: the pull below is expected to close the pitch
    // tracker.
    await press(byId(`outlineTab${tab}`));
    await until(byId(panel));
  }
  await visitSheet('LiveEventHeaderFavouritesModal', 'FavouritesList');
  await visitSheet('LiveEventHeaderCompetitionsModal', 'CompetitionsList');

  // A pull closes the panel, and does not count as the event leaving.
  screen.getByTestId('liveEventMarkets').props.refreshControl.props.onRefresh();
  await until(() => !screen.queryByTestId('live-event-pitch-tracker'));
  await until(price(/^Powyżej 3\.5: /));
  // Still the same event: the refresh has not sent the customer elsewhere.
  expect(focusedScreen()).toBe(screenOf(LIVE_EVENT_LINK));

  await openLink('/live', 'Polska - Ekstraklasa');
  await press(byId('tab-fav'));
  // Match 2001 shows here because it was starred above.
  await until(byId('liveEventItem_of#op:match:2001'));
});

test("the customer opens a player's page from his card, and closes it", async () => {
  await openLink('/', 'Popularne');
  await press(() => screen.queryAllByTestId(/^player-props-item-/)[0]);
  await until(byId('advanced-player-props-markets-list'));
  await press(() => screen.queryAllByText('Poniżej')[0]);
  // Waits for a label that begins with the chosen side and its line, which shows that the list has
  // followed the press.
  await until(price(/^Poniżej 2\.5: /));
  sendBackKey();
  await until(() => focusedScreen() === screenOf('/'));
});

test('the customer unfolds a category, stars a competition and searches', async () => {
  await openLink('/competition/pilka_nozna', 'Anglia');
  await press(byText('Anglia'));
  await press(() => screen.queryByLabelText('Ulubione: Puchar Anglii'));
  // The button to remove a favourite appears once the star has been accepted.
  await until(byId('sport-hierarchy-favourite-remove'));

  await openLink('/competition', 'Tenis');
  await type(() => screen.queryByPlaceholderText('Szukaj'), 'Iskra Zalesie');
  await until(byId('base-event-wrapper-of#op:match:1021'));
});

test('the customer sets an automatic cash-out, then cashes out by hand', async () => {
  await openLink('/my-bets', 'Powtórz');
  await press(byId('auto-cashout-button'));
  await type(byId('amount-input'), '20,5');
  await press(byId('auto-cashout-action-button'));
  await until(byText('Zmień autocashout'));
  // toMatchObject wants arrays of equal length, so this also proves that the customer has one bet,
  // the one placed earlier. The comma of 20,5 has become a decimal point.
  expect(await control.bets()).toMatchObject([{ autoCashoutTarget: 20.5 }]);

  await press(byId('cashoutButton-active-50001'));
  await press(byId('cashoutConfirmButton'));
  await until(byId('cashoutPaidAmount'));
  // The same bet again, now closed by hand although its automatic target of 20.5 was not reached.
  expect(await control.bets()).toMatchObject([{ status: 'TOTALLY_CASHED_OUT', paid: 10.45 }]);
  await press(byId('cashoutCompletedSuccessButton'));
  // With its one bet cashed out, the list must be empty.
  await until(byId('noMyBetsView'));
  sendLink('kelvaro://');
  await until(() => focusedScreen() === screenOf('/'));
});

test('the customer opens a bet, then picks a day for the settled ones', async () => {
  // New bets are needed, as the one from before is cashed out. The returned ids lead to their rows
  // in the list.
  const { system, won } = await control.sampleBets({ id: 107 });
  await openLink('/my-bets', 'Zagrane systemy');
  await press(byId(`myBetItem-${system}`));
  await until(byId(`myBetSelectionItemsList-${system}`));
  sendBackKey();
  await until(() => !screen.queryByTestId('myBetDetailsModal'));

  await press(byText('Rozliczone'));
  await until(byId(`myBetItem-${won}`));
  await press(byId('myBetsFilterButton'));
  await pause(SLIDE_MS);
  await press(byId('fromDateInput'));
  await press(byId('datePicker-previousMonth'));
  // The 15th exists in every month, and in the previous month it is past whatever today is. The
  // space after the number belongs to the pattern, which matches the start of the day's label.
  await press(() => screen.queryByLabelText(/^15 /));
  await press(byId('showResultsButton'));
  await until(byId('myBetsDateFilterChip'));
});

test('the customer sends a photo and a file of a document, and no photo stays on the phone', async () => {
  // Counts just the requests to this path that carry a body.
  const scans = async () =>
    (await control.requests({ path: '/rest/kelvaro/document/scans' })).filter(({ body }) => body);
  // Looks into the phone's cache folder: it must exist while the photo waits to be sent, and be
  // gone once the upload is done.
  const photos = () => fileSystem.info(`${fileSystem.cacheDirectory}photos`).exists;
  await openLink('/profile/documents', 'Paszport EH1234567');
  await press(byId('personalDataDocumentsModalButton'));
  await press(byText('Dowód osobisty'));
  await type(byId('personalDataDocumentsModalDocumentNumber-input'), 'ABC123456');
  await type(byId('personalDataDocumentsModalDocumentExpiryDate-input'), '29991231');

  await press(byText('Dodaj zdjęcie lub plik'));
  await press(byId('documents-upload-camera'));
  const layout = { width: 360, height: 700 };
  // Nothing is laid out under Jest, so the camera view is told its size by an event.
  fireEvent(await until(byId('document-camera')), 'layout', { nativeEvent: { layout } });
  await press(() => screen.queryByRole('button', { name: 'Zrób zdjęcie' }));
  await press(byText('Użyj zdjęcia'));
  await press(byText('Dodaj zdjęcie lub plik'));
  await press(byId('documents-upload-file'));
  await until(byText('Dowód, tył.pdf'));
  expect(photos()).toBe(true);
  await press(byId('personalDataDocumentsModalSubmit'));

  await until(async () => (await scans()).length > 0);
  // The frame of 2025 x 1271 pixels, upright.
  const photo = { name: expect.stringMatching(/\.jpg$/), type: 'image/jpeg', size: 1271 };
  // One upload has to hold both files, the photo first. A second one would make the array too
  // long.
  expect(await scans()).toMatchObject([
    { body: { documentType: 'id', file1: photo, file2: { type: 'application/pdf', size: 8 } } },
  ]);
  await until(() => !photos());
});

test("the customer opens the calendar's gift, and leaves it for later", async () => {
  await openLink('/calendar', 'Otwórz dzisiejszy prezent');
  await press(byId('calendar-gift-open'));
  await until(byId('calendar-opening'));
  // The operator gives an offer on the day of its start, and tells of an action on the next.
  const leave = () => byId('offer-decline')() ?? byId('calendar-info-close')();
  await until(leave);
  await pause(SLIDE_MS);
  await press(leave);
  await until(() => !leave());
});

test('a bet whose success still shows as the activity goes is not in the slip of the next one', async () => {
  await openLink('/', 'Popularne');
  await press(firstPrice);
  await press(byId('betSlipBanner'));
  await until(byId('betPlacementButton'));
  await pause(SLIDE_MS);
  await press(byId('betPlacementButton'));
  await until(byId('couponCreated'));
  // Unmounts with the success message still open, which the earlier bet had closed first. Modules
  // stay loaded, so what the stores hold outlives the tree and the app itself has to empty the
  // slip.
  screen.unmount();
  mountOnPhone(<App />);
  // Undefined, while the card is not yet rendered, does not count as unselected.
  await until(() => firstPrice()?.props.accessibilityState.selected === false);
});

test('the customer logs out, and a visitor finishes a registration', async () => {
  await openLink('/profile', /\d,\d\d/);
  await press(byId('logout-button'));
  await until(byText('Zaloguj się'));
  // As the sign-in does for a customer whose registration is not complete.
  goOnWithSignUp({ customerId: 106, token: 'R106' });
  await openLink('/registration', 'PESEL');

  // The same button leads on from each step, so it is looked up anew at every press.
  const onward = byId('registration-action-submit');
  const fields = {
    'registration-pesel': '95032101241',
    'document-number': 'ABC123456',
    'document-expiry-date': '20991231',
    'registration-city': 'Wola',
    'registration-postal-code': '00001',
    'registration-street': 'Lipowa 1',
  };
  await press(byId('document-type-option-id-radio-id'));
  // Types one field after the other. Each key is the test id without its "-input" ending.
  for (const [field, text] of Object.entries(fields)) await type(byId(`${field}-input`), text);
  await press(onward);
  // Two steps alike: tick all the consents of the group, then go on.
  for (const box of ['marketing', 'research']) {
    await press(byId(`registration-${box}-select-all-checkbox`));
    await press(onward);
  }
  await press(byId('registration-income-source'));
  await pause(SLIDE_MS);
  await press(byText('Umowa o pracę'));
  await press(onward);
  await until(byId('registration-limit-DAILY_MAX_DEPOSIT-input'));
  // No limit is typed, so the step has to let the customer pass as it stands.
  await press(onward);

  await until(byId('registration-success-message'));
  await pause(SLIDE_MS);
  await press(byId('registration-success-message-btn-2'));
  await until(byText('Witaj w grze'));
  await pause(SLIDE_MS);
  await press(byText('Nie teraz'));
  await press(byText('Zacznij grać'));
  // The funds button is back, so the registration has ended with the customer signed in.
  await until(byId('funds-button'));
  expect(focusedScreen()).toBe(screenOf('/'));
});

test('the app starts again in a new activity, as after a change of the font size', async () => {
  screen.unmount();
  mountOnPhone(<App />);
  // No sign-in happens after this start: the session of the test before must carry over to the new
  // tree.
  await until(byId('funds-button'));
  await until(firstPrice);
  expect(focusedScreen()).toBe(screenOf('/'));
});
