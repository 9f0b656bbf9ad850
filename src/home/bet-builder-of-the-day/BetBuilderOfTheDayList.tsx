/*
 * Hands the store of builders to a shared section as its list, and draws each entry from its id
 * alone, which the card uses to find its builder in that same store.
 */
import { FEATURES } from '@/app/flags';
import { useRazoruzuTranslation } from '@/app/i18n';
import { useBetBuilderOfTheDayStore as builders } from '@/betslip/model';
import { useTheme } from '@/ui/theme';
import { FedSection } from '../sections/FedSection';
import { BetBuilderOfTheDayItem } from './BetBuilderOfTheDayItem';

/** Its list comes over the slip's socket, which prices the builders: the slip's model asks for it. */
export function BetBuilderOfTheDayList() {
  const { t } = useRazoruzuTranslation();
  // Only the height grows with it: at 1.2 a card is 276 high and still 300 wide.
  const { boxScale } = useTheme().theme;
  return (
    <FedSection
      flag={FEATURES.BET_BUILDER_OF_THE_DAY_ENABLED}
      list={builders}
      title={t('sb_base:betBuilderOfTheDay')}
      cardSize={{ width: 300, height: 230 * boxScale, gap: 8 }}
      renderCard={({ item }) => <BetBuilderOfTheDayItem itemId={item} />}
      skeletonsCount={4}
      testID="bbotd-list"
      loaderTestID="bbotd-list-loader"
    />
  );
}
