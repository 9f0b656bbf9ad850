/*
 * Shows a foldable favourites panel whose open state belongs to the parent: a press on the header
 * just calls back, and the new prop starts the animations. The number of favourites sets how far
 * the content box may grow.
 */
import { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { useRazoruzuTranslation } from '@/app/i18n';
import { favouriteLiveEventsIdsCountSelector, useFavouritesStore } from '@/favourites';
import { AnimatedBox } from '@/kit/motion';
import { Text, TouchableView } from '@/kit/ui';
import { Chevron } from '@/ui/chevron';
import { Favourite } from '@/ui/icons';
import type { EventID } from '@/vocabulary';
import { FavouriteScores, FavouritesListWithoutOdds } from './FavouritesListWithoutOdds';

/**
 * Room for one card in the list; if the cards grow taller, this has to grow too, or the last ones
 * are cut off.
 */
const CARD_HEIGHT = 110;
const EMPTY_HEIGHT = 260;
const TOGGLE = { duration: 300 };
const FADE = { duration: 200 };

interface Props {
  /** Its card stands out. */
  activeEventId?: EventID;
  /**
   * Also decides whether the list and its score subscription are mounted at all.
   */
  isExpanded: boolean;
  onPress: () => void;
}

/** The favourites beside a page: a header, and under it the list, which grows with their number. */
export function FavouritesLeftPanel({ activeEventId = '', isExpanded, onPress }: Props) {
  const { t } = useRazoruzuTranslation();
  const count = useFavouritesStore(favouriteLiveEventsIdsCountSelector);
  // Three favourites get 3 * 110 = 330. With none the product is 0, so the fallback leaves 260 for
  // the empty message; a closed panel gets 0.
  const height = isExpanded ? count * CARD_HEIGHT || EMPTY_HEIGHT : 0;
  const turn = useAnimatedStyle(() => ({
    transform: [{ rotate: withTiming(isExpanded ? '180deg' : '0deg', TOGGLE) }],
  }));
  // The height is a ceiling, not a fixed size, so shorter content leaves no gap. The fade takes
  // 200 ms and ends before the 300 ms slide.
  const room = useAnimatedStyle(() => ({
    maxHeight: withTiming(height, TOGGLE),
    opacity: withTiming(isExpanded ? 1 : 0, FADE),
  }));

  return (
    <>
      <TouchableView
        aria-expanded={isExpanded}
        onPress={onPress}
        className="min-h-11 flex-row items-center gap-2 bg-base-600 px-3"
      >
        <Favourite width={18} height={18} />
        <Text className="flex-1 font-semibold">{t('sb_live:favouritesList')}</Text>
        <AnimatedBox testID="favourites-chevron-icon" style={turn}>
          <Chevron direction="down" />
        </AnimatedBox>
      </TouchableView>
      <AnimatedBox testID="favourites-content" className="overflow-hidden" style={room}>
        {isExpanded && (
          <>
            <FavouriteScores />
            <FavouritesListWithoutOdds activeEventId={activeEventId} />
          </>
        )}
      </AnimatedBox>
    </>
  );
}
