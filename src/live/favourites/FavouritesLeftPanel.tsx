import { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { useRazoruzuTranslation } from '@/app/i18n';
import { favouriteLiveEventsIdsCountSelector, useFavouritesStore } from '@/favourites';
import { Favourite } from '@/kit/icons';
import { AnimatedBox } from '@/kit/motion';
import { Box, Text, TouchableView } from '@/kit/ui';
import { Chevron } from '@/ui/chevron';
import type { EventID } from '@/vocabulary';
import { FavouritesListWithoutOdds } from './FavouritesListWithoutOdds';

/** A card with its gap. */
const ENTRY_HEIGHT = 110;
const EMPTY_HEIGHT = 260;
const MOVE = { duration: 300 };
const FADE = { duration: 200 };

interface Props {
  activeEventId?: EventID;
  isExpanded: boolean;
  onPress: () => void;
}

/** The favourites under a header that folds them away, for a side column. */
export function FavouritesLeftPanel({ activeEventId, isExpanded, onPress }: Props) {
  const { t } = useRazoruzuTranslation();
  const count = useFavouritesStore(favouriteLiveEventsIdsCountSelector);
  const height = isExpanded ? count * ENTRY_HEIGHT || EMPTY_HEIGHT : 0;

  // The first run of an animated style takes its targets at once.
  const chevronStyle = useAnimatedStyle(() => ({
    transform: [{ rotate: withTiming(isExpanded ? '180deg' : '0deg', MOVE) }],
  }));
  const contentStyle = useAnimatedStyle(() => ({
    maxHeight: withTiming(height, MOVE),
    opacity: withTiming(isExpanded ? 1 : 0, FADE),
  }));

  return (
    <Box>
      <TouchableView
        aria-expanded={isExpanded}
        onPress={onPress}
        className="min-h-10 flex-row items-center gap-2 px-2"
      >
        <Favourite width={18} height={18} />
        <Text className="flex-1 font-semibold">{t('sb_live:favouritesList')}</Text>
        <AnimatedBox
          testID="favourites-chevron-icon"
          className="size-[25px] items-center justify-center"
          style={chevronStyle}
        >
          <Chevron direction="down" />
        </AnimatedBox>
      </TouchableView>
      <AnimatedBox testID="favourites-content" className="overflow-hidden" style={contentStyle}>
        {isExpanded && <FavouritesListWithoutOdds activeEventId={activeEventId} />}
      </AnimatedBox>
    </Box>
  );
}
