/*
 * Walks the offer of coming events: the tree of sports, countries and competitions, the search,
 * the favourites and the featured menu. The locators keep to what is visible, since covered
 * screens remain in the page. Most checks come in pairs: what the screen shows, and which
 * questions the operator still holds open for it, read through expectQuestions. Faults, lags and a
 * changed offer are set through the operator before the step that has to meet them, so moving such
 * a line changes what its test proves.
 */
import type { Page } from '@playwright/test';
import type { Operator } from '../operator';
import { FEATURED_PATH, LEGACY_PATH } from '../operator/offer/feeds/paths';
import { expect, test } from './fixture';
import { marketCard } from './marketsSteps';
import { tab } from './shellSteps';
import { openSlip, placeBet } from './slipSteps';
import { typeAnew, typeInto } from './typing';

const MATCH = 'of#op:match:1001';
const POLAND = 'pilka_nozna/polska';
const LEAGUE = `${POLAND}/ekstraklasa`;
const SEARCH = { method: 'POST', path: '/online-api/v1/sportevents/search' } as const;

// The screens under the one in front stay in the page.
const seen = (page: Page, id: string | RegExp) => page.getByTestId(id).filter({ visible: true });
/**
 * The id has to be followed by a hyphen, one word and `-depth`, so `polska` finds its own row
 * whatever that word is. A row contains its unfolded children, which is why the test of the
 * screen's edge can look for a cup inside `anglia`.
 */
const node = (page: Page, id: string) =>
  seen(page, new RegExp(`^sport-hierarchy-${id}-\\w+-depth`));
/**
 * Rows of a competition. Outrights are not among them, so a competition showing just those counts
 * zero rows.
 */
const rows = (page: Page) => seen(page, /^eventContainer\./);
/**
 * The results of a search, which carry another test id than the rows of a competition.
 */
const cards = (page: Page) => seen(page, /^base-event-wrapper-/);
const star = (page: Page, name: string) => page.getByRole('button', { name: `Ulubione: ${name}` });
const pressTab = (page: Page, name: string) => page.getByRole('tab', { name }).click();
/**
 * Without `exact`, a role's name matches any part of a longer one.
 */
const goBack = (page: Page) => page.getByRole('button', { name: 'Wstecz', exact: true }).click();

/** The questions about the tree and about events that the operator holds open. */
function expectQuestions({ control }: Operator, ...expected: string[]) {
  // Turns a question into one line of text, the path winning over the id: type
  // `Q_PREMATCH_HIERARCHY` with path `all-sports` reads `Q_PREMATCH_HIERARCHY all-sports`. Types
  // outside the pattern are dropped, so a test need not list them.
  const read = async () =>
    (await control.subscriptions())
      .filter(({ type }) => /HIERARCHY|EVENTS|POPULAR|^q-events|^subscribe-/.test(type))
      .map(({ type, id, question }) => [type, question.path ?? id].map(String).join(' '))
      .sort();
  // Polls, because questions open and close a little after the screen changes. The whole lists are
  // compared: a question left behind or asked twice fails as surely as a missing one, while
  // sorting both sides makes their order irrelevant.
  return expect.poll(read).toEqual(expected.sort());
}

const tree = (path: string) => `Q_PREMATCH_HIERARCHY ${path}`;

test('from the sports tab through the tree to an event and a placed bet', async ({
  app,
  page,
  operator,
}) => {
  await app.openAs('karol');
  await tab(page, 'sports').click();
  for (const id of ['pilka_nozna', 'polska']) await node(page, id).click();
  // Set after the tree has unfolded and before the competition opens, so that there is a gap in
  // which an incomplete list could show.
  await operator.control.sockets({ action: 'lag', path: LEGACY_PATH, ms: 500 });
  await node(page, 'ekstraklasa').click();
  // The home page knows two of them, which must not pass for the whole competition.
  const matches = seen(page, 'prematch-competition').getByTestId(/^eventContainer\./);
  await matches.first().waitFor();
  // Counted once, straight after the first row appears. A retrying check would wait until a list
  // of two had grown to four and miss the fault this test is for.
  expect(await matches.count()).toBe(4);
  await matches.getByText('Fala Zatoka').click();
  await marketCard(page, '1X2')
    .getByRole('button', { name: /Fala Zatoka/ })
    .click();
  await openSlip(page);
  await placeBet(page);

  const bets = await operator.control.bets();
  expect(bets).toHaveLength(1);
  // The id belongs to Fala Zatoka's match. Searching the whole text keeps the check independent of
  // where a bet stores it.
  expect(JSON.stringify(bets)).toContain('of#op:match:1002');
});

test('a long competition mounts only the rows around the window, each in its place', async ({
  app,
  page,
  operator,
}) => {
  // Comes before the opening, so the page meets the thousand events in its first answer.
  await operator.control.reset({ running: false, events: 1000 });
  await app.open('/competition/pilka_nozna/anglia/liga');
  await expect(rows(page).first()).toBeVisible();
  expect((await rows(page).first().boundingBox())?.height).toBe(82);

  await seen(page, 'prematch-competition').evaluate((list) => void (list.scrollTop = 5000));
  // What a fling will uncover next stands ready: two screens below the window.
  const end = () => rows(page).evaluateAll((all) => all.at(-1)!.getBoundingClientRect().bottom);
  // Measured from the top of the window, and polled because the rows are mounted some time after
  // the scroll.
  await expect.poll(end).toBeGreaterThan(1800);
  // Counts mounted rows, not those of the competition: the 27th in the page has to lie in the
  // window, with the others around it.
  await expect(rows(page).nth(26)).toBeInViewport();
  // The tabs stay in reach although the list has moved by 5000 pixels.
  await expect(seen(page, 'filter-tabs')).toBeInViewport();
  // At 82 pixels a row, 5000 pixels pass about 60 rows. With 50 at most in the page, those at the
  // top must have been taken out again.
  expect(await rows(page).count()).toBeLessThanOrEqual(50);
});

test.describe('with motion', () => {
  test.use({ reducedMotion: 'no-preference' });

  test('a long list of results stays where it is scrolled to', async ({ app, page, operator }) => {
    await operator.control.reset({ running: false, events: 300 });
    await app.open('/competition');
    await typeInto(seen(page, 'search-input'), 'a');
    // An empty list has no height to scroll through, and the browser would cut the positions below
    // down to what exists.
    await expect(cards(page).first()).toBeVisible();

    const list = seen(page, 'prematch-sports');
    for (const top of [2500, 5000, 7500]) {
      await list.evaluate((view, to) => void (view.scrollTop = to), top);
      // Time for a late correction of the position to show itself before it is read.
      await page.waitForTimeout(600);
      // A precision of -2.5 allows a difference below 10^2.5 / 2, about 158 pixels: for 2500
      // anything from roughly 2342 to 2658 passes. Small corrections are accepted, a jump back is
      // not.
      expect(await list.evaluate((view) => view.scrollTop)).toBeCloseTo(top, -2.5);
    }
    await seen(page, 'clearButton').click();
    // Clearing the search must also bring the list back up from 7500, or the menu would be out of
    // sight.
    await expect(seen(page, 'featuredSportsMenuView')).toBeInViewport();
  });
});

test('down the tree to an event and back, only the screen in front asks', async ({
  app,
  page,
  operator,
}) => {
  await app.open('/competition');
  await expect(node(page, 'tenis')).toBeVisible();
  await expectQuestions(operator, tree('all-sports'));
  await app.scan();

  await node(page, 'pilka_nozna').click();
  // The path has to end with the sport, though a query may follow. `[^?]*` keeps the match from
  // being found inside a query.
  await expect(page).toHaveURL(/^[^?]*\/competition\/pilka_nozna(\?|$)/);
  await node(page, 'anglia').click();
  await node(page, 'polska').click();
  await expect(node(page, 'ekstraklasa')).toHaveText('Ekstraklasa+5');
  // Two unfolded countries ask side by side, and the sport's own question stays. The one about all
  // sports has ended with its screen covered.
  await expectQuestions(operator, tree('pilka_nozna'), tree(POLAND), tree('pilka_nozna/anglia'));
  // Folds the country by its button. The exact name keeps out a star, which would be called
  // `Ulubione: Anglia`.
  await page.getByRole('button', { name: 'Anglia', exact: true }).click();
  await expectQuestions(operator, tree('pilka_nozna'), tree(POLAND));
  await app.scan();

  await node(page, 'ekstraklasa').click();
  await expect(rows(page)).toHaveCount(4);
  // The competition keeps its country's question next to that for its events, while the sport's
  // has ended.
  await expectQuestions(operator, tree(POLAND), `q-events ${LEAGUE}`);
  await app.scan();

  await seen(page, `competitor.${MATCH}.0`).click();
  await expectQuestions(operator, `subscribe-details ${MATCH}`);

  await page.goBack();
  // Cuts the connection just after the return. The price set next can reach the row only if the
  // list connects and asks again.
  await operator.control.sockets({ action: 'drop' });
  await operator.control.market({ id: `${MATCH}#1`, selectionId: '1', price: 2.45 });
  await expect(rows(page).first()).toContainText('2.45');
  // The same two questions as before the event, so the reconnection has doubled none.
  await expectQuestions(operator, tree(POLAND), `q-events ${LEAGUE}`);
  await goBack(page);
  // Poland's question returns as well: the country is still unfolded after the way down and back.
  await expectQuestions(operator, tree('pilka_nozna'), tree(POLAND));
  await goBack(page);
  await expectQuestions(operator, tree('all-sports'));
});

test('a competition has its outrights, its time filter and the choice of its neighbours', async ({
  app,
  page,
  operator,
}) => {
  await app.open(`/competition/${LEAGUE}`);
  await pressTab(page, '3 godz.');
  await expect(rows(page)).toHaveCount(2);
  await pressTab(page, '1 godz.');
  // Nothing starts within the hour. The tabs remain, unlike with the outrights below, and this
  // empty view differs from the one for suspended markets.
  await expect(seen(page, 'noFilteredEventsView')).toBeVisible();

  await pressTab(page, 'Długoterminowe');
  await expect(page.getByText('Płomień Zalesie')).toBeVisible();
  await expect(seen(page, 'filter-tabs')).toHaveCount(0);
  // The list leaves out what is suspended, and may then have nothing left.
  await operator.control.market({ id: 'of#op:season:4001#500', state: 'SUSPENDED' });
  await expect(seen(page, 'noResultsView')).toBeVisible();
  // The market comes back without a reload, so the list has to go on listening while it shows
  // nothing.
  await operator.control.market({ id: 'of#op:season:4001#500', state: 'OPEN' });
  await expect(page.getByText('Płomień Zalesie')).toBeVisible();

  await seen(page, 'competition-picker').click();
  await expect(page.getByRole('radio')).toHaveText(['Ekstraklasa', 'I liga', 'Puchar Polski']);
  // Exactly one radio may be checked, since a locator with two matches would fail here.
  await expect(page.getByRole('radio', { checked: true })).toHaveText('Ekstraklasa');
  await page.getByRole('radio', { name: 'Puchar Polski' }).click();
  // Choosing closes the picker by itself.
  await expect(page.getByRole('radio')).toHaveCount(0);
  await pressTab(page, 'Wszystkie');
  await expect(rows(page)).toHaveCount(3);
  // The cup has no outrights, so the tab that was in use for the league is not offered here.
  await expect(page.getByRole('tab', { name: 'Długoterminowe' })).toHaveCount(0);
  // The league's events are no longer asked for, just those of the chosen neighbour.
  await expectQuestions(operator, tree(POLAND), `q-events ${POLAND}/puchar`);

  await app.follow('/competition/golf/swiat/turniej');
  await expect(page.getByText('Zwycięzca')).toBeVisible();
  await expect(seen(page, 'filter-tabs')).toHaveCount(0);
});

test('e-sports stand under one sport, and their outrights can be reached, also by a link', async ({
  app,
  page,
  operator,
}) => {
  const eLeague = 'ebasketball/ebasketball/liga';
  await app.open(`/competition/${eLeague}`);
  await pressTab(page, 'Długoterminowe');
  // Outrights have prices but no event rows, hence zero rows here and visible odds in the next
  // check.
  await expect(rows(page)).toHaveCount(0);
  await expect(seen(page, 'odds').first()).toBeVisible();

  await app.follow('/competition');
  await node(page, 'esport').click();
  await page.getByRole('button', { name: 'eKoszykówka Pro' }).click();
  // Unfolding the entry asks straight for sport and category together, with no separate question
  // for the sport.
  await expectQuestions(operator, tree('all-sports'), tree('ebasketball_2/ebasketball_2'));
  await node(page, 'liga').click();
  await expect(page).toHaveURL(/\/competition\/ebasketball_2\/ebasketball_2\/liga/);
  await expect(rows(page).first()).toBeVisible();

  // A sport that stands under the common entry must still open by its own address.
  await app.follow('/competition/ebasketball');
  await expect(node(page, 'ebasketball')).toBeVisible();
});

test('stars survive a filter and a restart, and the favourites show nothing else', async ({
  app,
  page,
}) => {
  await app.open('/competition/pilka_nozna');
  await node(page, 'polska').click();
  await star(page, 'Puchar Polski').click();
  await pressTab(page, '3 godz.');
  await expect(node(page, 'puchar')).toHaveCount(0);
  // Given while the filter hides the cup that already has its star. Saving this one must not lose
  // the hidden one, which the favourites check below.
  await star(page, 'Ekstraklasa').click();

  // Loads the app anew, so the stars have to come from what was stored.
  await page.goto('/competition');
  await seen(page, 'favouriteBetsButton').click();
  // The favourites keep just the path to the stars: one sport, then one country, then the two
  // competitions.
  await expect(seen(page, /^sport-hierarchy-/)).toHaveText(['Piłka nożna']);
  await node(page, 'pilka_nozna').click();
  // The test id ends with the level inside the sport: depth0 for countries, depth1 for their
  // competitions.
  await expect(seen(page, /-depth0$/)).toHaveText(['Polska']);
  await node(page, 'polska').click();
  await expect(seen(page, /-depth1$/)).toHaveText([/^Ekstraklasa/, /^Puchar Polski/]);

  await star(page, 'Ekstraklasa').click();
  await star(page, 'Puchar Polski').click();
  // Taking the last star away empties the open screen at once, without leaving it.
  await expect(seen(page, 'NoContentIconView')).toBeVisible();
  await goBack(page);
  await expect(page.getByRole('heading', { name: 'Brak ulubionych' })).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(node(page, 'tenis')).toBeVisible();
});

test('typing on while answers lag ends with the results of the last text', async ({
  app,
  page,
  operator,
}) => {
  const { control } = operator;
  await app.open('/competition');
  const field = seen(page, 'search-input');
  // Waits from before the first key, or the answer could be missed. The quotes matter: `"a"` is
  // found in the request for that letter alone, not in one for `"ala"`.
  const slowest = page.waitForResponse((answer) => !!answer.request().postData()?.includes('"a"'));
  await field.tap();
  // The first search, for `a`, takes 1500 ms and the second, for `ala`, 900 ms, so the older
  // answer tends to arrive after the newer one.
  for (const [index, delay] of [1500, 900].entries()) {
    await control.fail({ ...SEARCH, delay });
    await page.keyboard.type(['a', 'la'][index]!);
    // The delay must have met its own request before the next round replaces it.
    await expect.poll(() => control.requests({ path: SEARCH.path })).toHaveLength(index + 1);
  }
  // The field now reads `ala Zatoka`, which is part of `Fala Zatoka` and leaves one match.
  await page.keyboard.type(' Zatoka', { delay: 20 });

  await expect(cards(page)).toHaveText([/Fala Zatoka/]);
  // What a screen reader hears, once for all that was typed.
  await expect(page.getByRole('log')).toHaveText('Wyniki wyszukiwania: 1');
  // By now the answer for `a` has arrived as well. The same result is checked again below, since
  // that answer must not replace it.
  await slowest;
  await app.scan();
  await expect(cards(page)).toHaveText([/Fala Zatoka/]);
  await expect(seen(page, 'favouriteBetsButton')).toHaveCount(0);
  // Searching adds no question of these kinds: the tree's own is the one left.
  await expectQuestions(operator, tree('all-sports'));

  await cards(page).getByText('Burza Las').first().click();
  await expectQuestions(operator, 'subscribe-details of#op:match:1002');
  await page.goBack();
  await expect(cards(page)).toHaveCount(1);
  // The match of the sole result ends, and the result goes without another key being typed.
  await control.event({ id: 'of#op:match:1002', status: 'ENDED' });
  await expect(page.getByRole('heading', { name: 'Brak wyników' })).toBeVisible();

  // On a busy machine half a word may be searched for, too.
  await control.fail({ ...SEARCH, status: 500, times: 99 });
  await typeAnew(field, 'Iskra');
  const retry = page.getByRole('button', { name: 'Spróbuj ponownie' });
  await expect(retry).toBeVisible();
  // Zero times lifts the failure, so the retry gets a real answer.
  await control.fail({ ...SEARCH, times: 0 });
  await retry.click();
  await expect(cards(page).first()).toContainText('Iskra');
  await page.keyboard.press('Escape');
  await expect(field).toHaveValue('');
  await expect(node(page, 'tenis')).toBeVisible();
});

test('a link to the favourites shows them also during a search, whose text stands there afterwards', async ({
  app,
  page,
}) => {
  await app.open('/competition');
  await typeInto(seen(page, 'search-input'), 'Iskra');
  await expect(cards(page).first()).toBeVisible();
  await app.follow('/competition?favourite=true');
  // The address wins over the search that is still in the field, and without stars it shows the
  // empty favourites.
  await expect(page.getByRole('heading', { name: 'Brak ulubionych' })).toBeVisible();

  await app.follow('/competition');
  await expect(seen(page, 'search-input')).toHaveValue('Iskra');
  await expect(cards(page).first()).toBeVisible();
  await seen(page, 'clearButton').click();
  await expect(node(page, 'tenis')).toBeVisible();
});

test('the sports tab wears the icon of the sport in front', async ({ app, page }) => {
  const icon = tab(page, 'sports').locator('img[src$="/golf.svg"]');
  await app.open('/competition');
  await node(page, 'golf').click();
  // Attached is enough: the icon needs to be in the tab, whether or not it counts as visible.
  await expect(icon).toBeAttached();
  await goBack(page);
  await expect(icon).toHaveCount(0);
});

test('the featured menu shows seven entries, follows the operator and opens what it names', async ({
  app,
  page,
  operator,
}) => {
  await app.open('/competition', { language: 'en' });
  const entries = seen(page, /^featuredSportsMenuItem_/);
  await expect(entries).toHaveCount(7);
  await expect(entries.first()).toHaveText('Iskra Dolina - Grom Wola');
  await seen(page, 'featuredSportsMenuMore').click();
  await expect(entries).toHaveCount(9);

  await operator.control.event({ id: MATCH, status: 'LIVE' });
  // A featured match that goes live leaves the menu, so nine unfolded entries become eight.
  await expect(entries).toHaveCount(8);
  await entries.filter({ hasText: 'English League' }).click();
  await expect(seen(page, 'competition-picker')).toHaveText('English League');
  await expect(rows(page).first()).toBeVisible();
});

test('without the featured feed and the top odds the sports are listed alone', async ({
  app,
  page,
  operator,
}) => {
  await operator.control.sockets({ action: 'refuse', path: FEATURED_PATH });
  await operator.control.set({ features: { topOddsMarginZero: 'false' } });
  await app.open('/competition');
  // The row of the top odds carries the same kind of test id and would be matched too, so football
  // in first place shows that nothing stands before it.
  await expect(seen(page, /^sport-hierarchy-/).first()).toHaveText('Piłka nożna');
  // The refused feed will not answer, and the loader must not wait for it.
  await expect(seen(page, 'featuredSportsMenuLoader')).toHaveCount(0);
});

test('a row opened at the edge of the screen scrolls its children into view', async ({
  app,
  page,
}) => {
  // Low enough that the second country's children unfold beyond the lower edge.
  await page.setViewportSize({ width: 360, height: 460 });
  await app.open('/competition/pilka_nozna');
  await node(page, 'polska').click();
  await expect(node(page, 'puchar')).toBeVisible();
  const scrolled = () => seen(page, 'prematch-categories').evaluate((list) => list.scrollTop);
  // The first country fits, so unfolding it must not move the list.
  expect(await scrolled()).toBe(0);

  await node(page, 'anglia').click();
  // Ratio 1 asks for the whole of the child's text, not just its upper edge.
  await expect(node(page, 'anglia').getByText('Puchar Anglii')).toBeInViewport({ ratio: 1 });
  expect(await scrolled()).toBeGreaterThan(20);

  // The closing scan takes a row that has scrolled half under the pinned one for a small target.
  await seen(page, 'prematch-categories').evaluate((list) => void (list.scrollTop = 0));
});

test('the top odds unfold without a question and lead to their list', async ({
  app,
  page,
  operator,
}) => {
  await app.open('/competition');
  await node(page, 'TOP_ODDS').click();
  await expect(node(page, 'MARGIN_ZERO')).toBeVisible();
  // Unfolding used what the page already had: the question about all sports is still the only one.
  await expectQuestions(operator, tree('all-sports'));
  await node(page, 'MARGIN_ZERO').click();
  await expect(page).toHaveURL('/competition/margin-zero');
});

test('on a bad line a competition shows that it loads, and lists its events also without the names', async ({
  app,
  page,
  operator,
}) => {
  const names = { path: '/online-api/v1/hierarchy', status: 500 };
  await operator.control.fail({ ...names, times: 1000 });
  await operator.control.sockets({ action: 'refuse' });
  await app.open(`/competition/${LEAGUE}`);
  // Index 20 asks for at least 21 placeholders, so a lone spinner would not do.
  await expect(seen(page, 'datapreview-loader').nth(20)).toBeVisible();
  await operator.control.sockets({ action: 'accept' });
  await expect(rows(page)).toHaveCount(4);
  await expect(seen(page, 'active-market-header')).toContainText('1X2');
  await expect(seen(page, 'competition-picker')).toHaveText('Ekstraklasa');

  await app.follow('/competition');
  const featuredLeague = seen(page, 'featuredSportsMenuItem_f2');
  // The menu has to be there first. Otherwise the missing entry below would prove nothing but a
  // page still loading.
  await expect(seen(page, 'featuredSportsMenuView')).toBeVisible();
  // An entry whose name is unknown is left out, not shown blank.
  await expect(featuredLeague).toHaveCount(0);
  await operator.control.fail({ ...names, times: 0 });
  // The longer limit leaves the app time to ask for the names again by itself, as nothing here
  // reloads the page.
  await expect(featuredLeague).toHaveText('Ekstraklasa', { timeout: 15_000 });
});

test('on a tablet a sport unfolds in place', async ({ app, page, operator }) => {
  await page.setViewportSize({ width: 900, height: 1200 });
  await app.open('/competition');
  await node(page, 'pilka_nozna').click();
  await node(page, 'polska').click();
  // On the wide screen the list of sports stays in front, so its question remains open beside
  // those of the sport and the country. On a phone it would have ended.
  await expectQuestions(operator, tree('all-sports'), tree('pilka_nozna'), tree(POLAND));
  await node(page, 'ekstraklasa').click();
  await pressTab(page, '3 godz.');
  await expect(rows(page)).toHaveCount(2);
});
