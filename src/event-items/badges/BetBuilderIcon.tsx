/*
 * Draws the button that opens an event with its bet builder switched on. `EventItemBetBuilderIcon`
 * gathers the event, its sport and the way to open it from the row, while `BetBuilderIcon` takes
 * them as props and so also works without a row.
 */
import { useRazoruzuTranslation } from '@/app/i18n';
import { useBetBuilderStore, useHasBetBuilder } from '@/betslip/model';
import { useEvent } from '@/offer/event';
import { BetBuilderOnListIcon } from '@/ui/icons';
import { IconButton } from '@/ui/primitives';
import type { EventID } from '@/vocabulary';
import {
  unifiedEventDataIsOutrightSelector,
  unifiedEventDataSportIdSelector,
  useEventDataStore,
  useEventRouter,
} from '../row-data';
import { BUILDER_HIT_SLOP } from './hitSlop';

interface Props {
  eventId: EventID;
  sportId?: string;
  isOutright?: boolean;
  /** Opens the event, whose screen then starts on its bet builder. */
  onPress: () => void;
  testID?: string;
}

export function BetBuilderIcon({
  eventId,
  sportId,
  isOutright,
  onPress,
  testID = 'bet-builder-on-list-icon',
}: Props) {
  const { t } = useRazoruzuTranslation();
  // Comes after the last hook, so returning early leaves the order of hooks unchanged between
  // renders.
  if (!useHasBetBuilder({ sportId, isOutright })) return null;

  function press() {
    // Set before the event opens, so its screen can find the builder active from the start. A
    // press needs the store only once, hence `getState` and no subscription.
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
      hitSlop={BUILDER_HIT_SLOP}
      onPress={press}
    />
  );
}

export function EventItemBetBuilderIcon() {
  const { eventId } = useEvent();
  const sportId = useEventDataStore(unifiedEventDataSportIdSelector);
  const isOutright = useEventDataStore(unifiedEventDataIsOutrightSelector);
  const openEvent = useEventRouter();
  return <BetBuilderIcon {...{ eventId, sportId, isOutright }} onPress={openEvent} />;
}
