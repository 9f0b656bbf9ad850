import { StyleSheet } from 'react-native';
import { useRazoruzuTranslation } from '@/app/i18n';
import { useFavouritesStore } from '@/favourites';
import { Pin, PinFilled } from '@/ui/icons';
import { IconButton } from '@/ui/primitives';
import type { MarketTypeID } from '@/vocabulary';

interface Props {
  marketTypeId: MarketTypeID;
  marketName: string;
  isPinned: boolean;
  onPress: () => void;
}

/** Pins the market's type to the top of every event's list. */
export function MarketFavouriteButton({ marketTypeId, marketName, isPinned, onPress }: Props) {
  const { t } = useRazoruzuTranslation();

  function press() {
    const { addMarketId, removeMarketId } = useFavouritesStore.getState();
    onPress();
    if (isPinned) removeMarketId(marketTypeId);
    else addMarketId(marketTypeId);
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
