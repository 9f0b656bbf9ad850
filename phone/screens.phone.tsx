// Every screen by its link, and the sheets that only a press opens. Each test stands alone:
// `npm run test:phone -- screens -t /settings/limits` opens that screen only.
import './loadApp';
import { useModalsStore } from '@/kit/modals';
import { pause } from '@/testing/mount';
import { linkedScreens, screenOf } from './app';
import { press, until } from './drive';
import { CUSTOMER_LINKS, LEAGUE, PAYMENT_PAGE_LINK, VISITOR_LINKS } from './links';
import { sendBackKey } from './native/system';
import { byId, byText, control, openLink, signIn, SLIDE_MS, startApp } from './visit';

beforeAll(startApp);

// Each entry gives openLink its two arguments: the link, and the text that must appear there.
test.each(Object.entries(VISITOR_LINKS))('a visitor opens %s', openLink);

describe('a customer', () => {
  // The order counts: signIn gives customer 107 one more offer and declines a single pop-up, so
  // the first offer is made ACTIVE before it.
  beforeAll(async () => {
    await control.sampleBets({ id: 107 });
    const taken = await control.giveOffer({ id: 107, offerValue: 10 });
    await control.customer({ id: 107, offers: { [taken]: 'ACTIVE' } });
    await signIn();
  });

  test.each(Object.entries(CUSTOMER_LINKS))('opens %s', openLink);

  // The second value is a test id or, where no element has that id, a visible text.
  test.each([
    [LEAGUE, 'competition-picker'],
    [LEAGUE, '1X2'],
    ['/virtual-sports/virtual-dogs/vdk', 'virtualSportsCompetitionSelector'],
    ['/fantasy/classics', 'fantasy-league-chip'],
    ['/profile', 'change-password-button'],
    ['/profile', 'Oceń nas'],
    ['/profile/user-data', 'personalDataContactSupportButtonLabel'],
    ['/profile/deposit', 'payment-method-more-options-button'],
    ['/profile/settings/account-settings/close-account', 'close-account-information-modal'],
    ['/profile/settings/account-settings/timeout', 'account-settings-main-button'],
  ])('opens and closes, on %s, the sheet of "%s"', async (link, opener) => {
    // Sheets are counted in the store, so one check serves them all, whatever they contain. It
    // must go from 1 back to 0.
    const countSheets = () => useModalsStore.getState().modals.length;
    // The link must also be a key of CUSTOMER_LINKS, which holds the text to wait for.
    await openLink(link, CUSTOMER_LINKS[link]!);
    await press(() => byId(opener)() ?? byText(opener)());
    await until(() => countSheets() === 1);
    await pause(SLIDE_MS);
    sendBackKey();
    await until(() => countSheets() === 0);
  });
});

test('no screen that has a link is missing from links.ts', () => {
  const links = Object.keys({ ...VISITOR_LINKS, ...CUSTOMER_LINKS });
  // Compares screens, not links, so several links to one screen are fine. The payment page is
  // added by hand, as neither list opens it.
  const opened = [...links, PAYMENT_PAGE_LINK].map(screenOf);
  expect(linkedScreens().filter((name) => !opened.includes(name))).toEqual([]);
});
