import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { isFavouriteMarketSelector, useFavouritesStore } from '@/favourites';
import { BasePressable, HeadingButton } from '@/kit/ui';
import { Chevron } from '@/ui/chevron';
import { MarginZeroGradient } from '@/ui/margin-zero';
import { createThemedStyles } from '@/ui/theme';
import type { MarketTypeID } from '@/vocabulary';
import { useCardState } from '../list/cardMemory';
import { MarginZeroBadge } from './MarginZeroBadge';
import { MarketFavouriteButton } from './MarketFavouriteButton';

interface Props {
  title: string;
  /** The types in the card. It is pinned when any of them is. */
  marketTypeIds: readonly MarketTypeID[];
  tooltip: ReactNode;
  /** Counts only at the start; a pinned type starts open in any case. */
  isOpen?: boolean;
  isMarginZero?: boolean;
  /** Also tells the card from the others of its row. */
  testID: string;
  /** Not mounted while closed, so a closed market listens to no price. */
  children: ReactNode;
}

/** The card around a market: a header that opens and closes the body. */
export function MarketWrapper({
  title,
  marketTypeIds,
  tooltip,
  isOpen: startsOpen = true,
  isMarginZero = false,
  testID,
  children,
}: Props) {
  const styles = useStyles();
  const isPinned = useFavouritesStore((favourites) =>
    marketTypeIds.some((id) => isFavouriteMarketSelector(id)(favourites)),
  );
  const [isOpen, setOpen] = useCardState(`open ${testID}`, startsOpen || isPinned);
  const toggle = () => setOpen((wasOpen) => !wasOpen);

  return (
    <View testID={testID} style={[styles.card, isMarginZero && styles.marginZeroCard]}>
      {isMarginZero && <MarginZeroGradient />}
      {/* A finger may press the whole header. It holds buttons, so a screen reader gets the title. */}
      <BasePressable
        role="none"
        accessible={false}
        tabIndex={-1}
        onPress={toggle}
        style={[styles.header, isMarginZero && styles.marginZeroHeader]}
      >
        {tooltip}
        <HeadingButton
          level={2}
          aria-expanded={isOpen}
          onPress={toggle}
          frameStyle={styles.titleFrame}
          style={styles.titleBox}
        >
          <Text testID="marketName" style={styles.title}>
            {title}
          </Text>
        </HeadingButton>
        <MarketFavouriteButton
          marketTypeIds={marketTypeIds}
          marketName={title}
          isPinned={isPinned}
          onPress={() => setOpen(true)}
        />
        {isMarginZero && <MarginZeroBadge />}
        <Chevron direction={isOpen ? 'up' : 'down'} size={14} />
      </BasePressable>
      {isOpen && children}
      {isMarginZero && <MarginZeroGradient />}
    </View>
  );
}

const useStyles = createThemedStyles(({ colors, fonts, radius, spacing }) => ({
  card: {
    marginHorizontal: spacing.sm,
    marginBottom: spacing.sm,
    borderRadius: radius.md,
    overflow: 'hidden',
    backgroundColor: colors.dark600,
  },
  marginZeroCard: { borderRadius: radius.none, backgroundColor: colors.dark },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 12,
    paddingRight: spacing.sm,
    backgroundColor: colors.dark400,
  },
  marginZeroHeader: { backgroundColor: colors.dark900 },
  titleFrame: { flex: 1 },
  titleBox: { minHeight: 40, justifyContent: 'center', paddingVertical: spacing.xs },
  title: { ...fonts.default, fontWeight: '600' },
}));
