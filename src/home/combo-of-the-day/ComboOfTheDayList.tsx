/*
 * Feeds the combo store to the shared row section. A card receives just the combo's id, so it has
 * to look up the rest itself.
 */
import { FEATURES } from '@/app/flags';
import { useRazoruzuTranslation } from '@/app/i18n';
import { useTheme } from '@/ui/theme';
import { FedSection } from '../sections/FedSection';
import { ComboOfTheDayItem } from './ComboOfTheDayItem';
import { comboOfTheDayFeed } from './feed';

export function ComboOfTheDayList() {
  const { t } = useRazoruzuTranslation();
  // Only the height follows the scale: at 1.5 a card is 336 * 1.5 = 504 high and still 300 wide.
  const { boxScale } = useTheme().theme;
  return (
    <FedSection
      flag={FEATURES.COMBO_BET_ENABLED}
      list={comboOfTheDayFeed.list}
      title={t('sb_base:comboOfTheDay')}
      cardSize={{ width: 300, height: 336 * boxScale, gap: 8 }}
      renderCard={({ item }) => <ComboOfTheDayItem cotdId={item} />}
      skeletonsCount={4}
      testID="cotd-list"
      loaderTestID="cotd-list-loader"
    />
  );
}
