/*
 * Feeds the player store to the shared row section, one card for each id. The row's index counts
 * from 0 and the card's number from 1, so the first card gets 0 + 1 = 1.
 */
import { FEATURES } from '@/app/flags';
import { useRazoruzuTranslation } from '@/app/i18n';
import { FedSection } from '../sections/FedSection';
import { playerPropsFeed } from './feed';
import { PlayerPropsItem } from './PlayerPropsItem';

export function PlayerPropsList() {
  const { t } = useRazoruzuTranslation();
  return (
    <FedSection
      flag={FEATURES.PLAYER_PROPS_ENABLED}
      list={playerPropsFeed.list}
      title={t('sb_base:playerProps')}
      cardSize={{ width: 139, height: 213, gap: 4 }}
      renderCard={({ item, index }) => <PlayerPropsItem id={item} orderNumber={index + 1} />}
      skeletonsCount={6}
      testID="player-props-list"
      loaderTestID="playerPropsLoader"
    />
  );
}
