import { FEATURES, isFeatureActiveSelector, useFeaturesStore } from '@/app/flags';
import { useRazoruzuTranslation } from '@/app/i18n';
import { useBetBuilderStore, useBetSlipConfig } from '@/betslip/model';
import { useEvent } from '@/offer/event';
import { BetBuilderOnListIcon } from '@/ui/icons';
import { IconButton } from '@/ui/primitives';
import type { EventID } from '@/vocabulary';
import { unifiedEventDataSportIdSelector, useEventDataStore, useEventRouter } from '../row-data';
import { BADGE_HIT_SLOP } from './hitSlop';

interface Props {
  eventId: EventID;
  sportId?: string;
  /** Opens the event, whose screen then starts on its bet builder. */
  onPress: () => void;
  testID?: string;
}

export function BetBuilderIcon({
  eventId,
  sportId = '',
  onPress,
  testID = 'bet-builder-on-list-icon',
}: Props) {
  const { t } = useRazoruzuTranslation();
  const isEnabled = useFeaturesStore(isFeatureActiveSelector(FEATURES.BETBUILDER_ENABLED));
  const { betBuilderSportIds } = useBetSlipConfig();
  if (!isEnabled || !betBuilderSportIds.includes(sportId)) return null;

  function press() {
    useBetBuilderStore.getState().setIsActive(eventId, true);
    onPress();
  }

  return (
    <IconButton
      testID={testID}
      aria-label={t('sb_sports:betBuilder')}
      icon={BetBuilderOnListIcon}
      width={34}
      height={16}
      hitSlop={BADGE_HIT_SLOP}
      onPress={press}
    />
  );
}

export function EventItemBetBuilderIcon() {
  const { eventId } = useEvent();
  const sportId = useEventDataStore(unifiedEventDataSportIdSelector);
  const openEvent = useEventRouter();
  return <BetBuilderIcon eventId={eventId} sportId={sportId} onPress={openEvent} />;
}
