/*
 * Shows whether a live event is a favourite and lets a press change that. `FavouriteStar` reads
 * the ids from the row, and `EventBaseFavouriteStar` takes them as props, for use without a row.
 */
import { useRazoruzuTranslation } from '@/app/i18n';
import { type FavouriteLiveEvent, useLiveFavourite } from '@/favourites';
import { useEvent } from '@/offer/event';
import { Favourite, FavouriteFilled } from '@/ui/icons';
import { IconButton } from '@/ui/primitives';
import { unifiedEventDataLiveFavouriteDataSelector, useEventDataStoreWithEq } from '../row-data';
import { STAR_HIT_SLOP } from './hitSlop';

/**
 * The star can be touched up to 18 beyond its right edge. Lifted above its neighbours, it gets
 * those touches instead of a view drawn after it.
 */
const ABOVE_NEIGHBOURS = { zIndex: 1 };

interface Props {
  /** Marks only an event whose sport and competition are known. */
  needsIds?: boolean;
}

/** The star of the row's event. */
export function FavouriteStar({ needsIds }: Props) {
  const { eventId } = useEvent();
  const { sportId = '', competitionId = '' } = useEventDataStoreWithEq(
    unifiedEventDataLiveFavouriteDataSelector,
  );
  return (
    <EventBaseFavouriteStar
      id={eventId}
      sportId={sportId}
      competitionId={competitionId}
      needsIds={needsIds}
    />
  );
}

export function EventBaseFavouriteStar(props: FavouriteLiveEvent & Props) {
  const { id, sportId, competitionId, needsIds } = props;
  const { t } = useRazoruzuTranslation();
  const { isFavourite, toggle } = useLiveFavourite({ id, sportId, competitionId });

  function press() {
    // With `needsIds`, a press does nothing while either id is empty, as with sport "1" and
    // competition "". Without it, the ids are not checked.
    if (!needsIds || (sportId && competitionId)) toggle();
  }

  return (
    <IconButton
      testID="favouriteLiveEventIcon"
      role="checkbox"
      aria-checked={isFavourite}
      aria-label={t('sb_live:favourite')}
      icon={isFavourite ? FavouriteFilled : Favourite}
      width={18}
      height={18}
      hitSlop={STAR_HIT_SLOP}
      style={ABOVE_NEIGHBOURS}
      onPress={press}
    />
  );
}
