/*
 * Draws the pin of a card and writes the change to the favourites store. The pinned state comes in
 * as a prop, so the button itself does not subscribe to the store; it takes the store's actions
 * only at the moment of a press.
 */
import { StyleSheet } from 'react-native';
import { useRazoruzuTranslation } from '@/app/i18n';
import { useFavouritesStore } from '@/favourites';
import { Pin, PinFilled } from '@/ui/icons';
import { IconButton } from '@/ui/primitives';
import type { MarketTypeID } from '@/vocabulary';

interface Props {
  /** The types in the card. Pinning pins the first of them; unpinning unpins them all. */
  marketTypeIds: readonly MarketTypeID[];
  marketName: string;
  isPinned: boolean;
  onPress: () => void;
}

/** Pins the card to the top of every event's list. */
export function MarketFavouriteButton({ marketTypeIds, marketName, isPinned, onPress }: Props) {
  const { t } = useRazoruzuTranslation();

  // The caller's handler runs on pinning and unpinning alike, and before the store changes;
  // MarketWrapper opens the card with it. With types a and b, pinning adds a, while unpinning
  // removes both, since either one alone would keep the card pinned.
  function press() {
    const { addMarketId, removeMarketId } = useFavouritesStore.getState();
    onPress();
    const [firstId] = marketTypeIds;
    if (isPinned) marketTypeIds.forEach(removeMarketId);
    else if (firstId) addMarketId(firstId);
  }

  return (
    <IconButton
      testID="marketFavouriteButton"
      aria-label={t(isPinned ? 'sb_sports:unpinMarket' : 'sb_sports:pinMarket', { marketName })}
      icon={isPinned ? PinFilled : Pin}
      width={20}
      height={20}
      hitSlop={0}
      style={styles.button}
      onPress={press}
    />
  );
}

const styles = StyleSheet.create({
  button: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
});
