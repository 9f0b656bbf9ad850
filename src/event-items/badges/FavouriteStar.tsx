import { useRazoruzuTranslation } from '@/app/i18n';
import { isFavouriteLiveEventActiveSelector, useFavouritesStore } from '@/favourites';
import { Favourite, FavouriteFilled } from '@/kit/icons';
import { useEvent } from '@/offer/event';
import { IconButton } from '@/ui/primitives';
import { unifiedEventDataLiveFavouriteDataSelector, useEventDataStoreWithEq } from '../row-data';

const ABOVE_NEIGHBOURS = { zIndex: 1 };

/** Marks a live event. With `needsIds`, only one whose sport and competition are known. */
export function FavouriteStar({ needsIds = false }: { needsIds?: boolean }) {
  const { t } = useRazoruzuTranslation();
  const { eventId: id } = useEvent();
  const { sportId = '', competitionId = '' } = useEventDataStoreWithEq(
    unifiedEventDataLiveFavouriteDataSelector,
  );
  const isFavourite = useFavouritesStore(isFavouriteLiveEventActiveSelector(id, sportId));

  function toggle() {
    if (needsIds && !(sportId && competitionId)) return;
    useFavouritesStore.getState().toggleLiveEvent({ id, sportId, competitionId });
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
      hitSlop={8}
      style={ABOVE_NEIGHBOURS}
      onPress={toggle}
    />
  );
}
