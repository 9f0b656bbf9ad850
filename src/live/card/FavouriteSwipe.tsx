import type { ReactNode } from 'react';
import { FEATURES, isFeatureActiveSelector, useFeaturesStore } from '@/app/flags';
import { type FavouriteLiveEvent, useLiveFavourite } from '@/favourites';
import { Favourite } from '@/ui/icons';
import { SwipeAway } from '@/ui/swipe';
import { Colors } from '@/ui/theme';

const ADD = {
  towards: 'right',
  color: Colors.brandYellow,
  icon: Favourite,
  iconColor: Colors.dark900,
} as const;

interface Props extends FavouriteLiveEvent {
  /** Toggles only an event whose sport and competition are known. */
  needsIds?: boolean;
  children: ReactNode;
}

/** A swipe to the right makes the event a favourite; a favourite is swiped away to the left. */
export function FavouriteSwipe({ id, sportId, competitionId, needsIds, children }: Props) {
  const isEnabled = useFeaturesStore(isFeatureActiveSelector(FEATURES.FAVOURITE_LIVE_LIST_ENABLED));
  const { isFavourite, toggle } = useLiveFavourite({ id, sportId, competitionId });

  return (
    <SwipeAway
      enabled={isEnabled && (!needsIds || Boolean(sportId && competitionId))}
      action={isFavourite ? undefined : ADD}
      onSwipe={toggle}
    >
      {children}
    </SwipeAway>
  );
}
