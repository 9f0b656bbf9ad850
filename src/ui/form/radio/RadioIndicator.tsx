/*
 * Draws a ring, with a disc inside it when selected. The press and the radio role belong to the
 * row around it.
 */
import { View } from 'react-native';
import { createThemedStyles } from '@/ui/theme';

/**
 * The border lies inside the ring's width, so `big` has 20 - 2 × 2 = 16 of room, and a disc of 12
 * leaves a gap of 2 all round.
 */
const RADIO_SIZES = {
  small: { ring: 16, border: 1.33, disc: 9 },
  big: { ring: 20, border: 2, disc: 12 },
};

/**
 * Taken from the table, so a new entry there is a valid size at once.
 */
type Size = keyof typeof RADIO_SIZES;

export function RadioIndicator({
  isSelected,
  size = 'small',
}: {
  isSelected: boolean;
  size?: Size;
}) {
  const styles = useStyles(size);

  return (
    <View style={[styles.ring, isSelected && styles.selected]}>
      {isSelected && <View style={styles.disc} />}
    </View>
  );
}

const useStyles = createThemedStyles(({ colors, radius }, size: Size) => {
  const { ring, border, disc } = RADIO_SIZES[size];
  return {
    ring: {
      width: ring,
      height: ring,
      alignItems: 'center',
      justifyContent: 'center',
      borderColor: colors.white,
      borderRadius: radius.full,
      borderWidth: border,
    },
    selected: { borderColor: colors.brandYellow },
    disc: {
      width: disc,
      height: disc,
      borderRadius: radius.full,
      backgroundColor: colors.brandYellow,
    },
  };
});
