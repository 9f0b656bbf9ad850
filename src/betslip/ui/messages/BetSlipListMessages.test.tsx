/*
 * Checks how the message about departed selections names them when the language is not the one
 * their stored names are in. The store and the query cache are filled first, then the message list
 * is rendered inside the providers it needs.
 */
import { act, screen } from '@testing-library/react-native';
import { i18n } from '@/app/i18n';
import { BetSlipPlaceProvider, useBetSlipStore } from '@/betslip/model';
import { pick, play, priced, tap } from '@/betslip/model/testing/play';
import { showRows } from '@/event-items/testing/showRows';
import { getQueryClient, QueryProvider } from '@/kit/query';
import { MARKET_TYPES_KEY } from '@/offer/market-types';
import { marketType } from '@/offer/testing/records';
import { BetSlipListProvider } from '../selections/BetSlipListProvider';
import { BetSlipListMessages } from './BetSlipListMessages';
import { BetSlipMessagesProvider } from './BetSlipMessagesProvider';

test('what has left the slip is named in English, as on its card', async () => {
  const [goals, other] = [pick(1, '18#total=2.5', '12'), pick(2)];
  const over = {
    name: '',
    lc: { pl: 'Powyżej {total}', en: 'Over {total}' },
    alternativeNames: {},
  };
  // Key 18 matches the market in the pick's id and 12 its selection. The total=2.5 from the same
  // id fills {total}, which gives "Over 2.5".
  const types = new Map([['18', marketType({ selections: { 12: over } })]]);
  getQueryClient().setQueryData([MARKET_TYPES_KEY], types);
  await i18n.changeLanguage('en');
  const named = priced({ [goals]: { selectionName: 'Powyżej 2.5' } });
  // The order matters: the selection first gets its Polish name, and only then does the null price
  // take it out of the slip.
  act(() => useBetSlipStore.setState(play(tap(goals, other), named, priced({ [goals]: null }))));

  showRows(
    <QueryProvider>
      <BetSlipPlaceProvider>
        <BetSlipMessagesProvider>
          <BetSlipListProvider>
            <BetSlipListMessages />
          </BetSlipListProvider>
        </BetSlipMessagesProvider>
      </BetSlipPlaceProvider>
    </QueryProvider>,
  );
  expect(screen.getByTestId('BetSlipError.gone_info')).toHaveTextContent(
    /: Spark - Thunder \(Over 2\.5\)\.$/,
  );
});
