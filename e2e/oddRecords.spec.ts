import { CUSTOMER_LINKS } from '../phone/links';
import { expect, test } from './fixture';

const WITHOUT_LISTS = /^\/(workbench|gridora|chat|email-verification|profile\/settings\/account)/;
const SCREENS = { ...CUSTOMER_LINKS, '/profile/bonuses': 'Freebet 10' };

/** What makes sense only whole is left as it is: competitors, a market's selections, the slip. */
const OFFER_LISTS = ['items', 'events', 'markets', 'outrightMarkets', 'updates', 'players'];

test('with an odd record in every list each screen still shows the others', async ({
  app,
  page,
  operator: { control },
}) => {
  test.slow();
  await control.sampleBets({ id: 101 });
  for (const path of ['/rest', '/cdn', '/kelvaro']) await control.oddRecord({ path });
  await control.oddRecord({ path: '/online-api/v1', lists: OFFER_LISTS });
  await control.oddRecord({ path: '/online-api/v1/market-types' });
  // By container: one definition for each, but for the sources of funds.
  const lists = ['SOF', 'REGULATIONS_SURVEY'];
  await control.oddRecord({ path: '/rest/kelvaro/customer/consents', lists });

  await app.openAs('jan');
  for (const [path, text] of Object.entries(SCREENS)) {
    if (WITHOUT_LISTS.test(path)) continue;
    await app.follow(path);
    await expect(page.getByText(text).filter({ visible: true }).first()).toBeVisible();
    await expect(page.getByText(/nie udało/i).filter({ visible: true })).toHaveCount(0);
  }
});
