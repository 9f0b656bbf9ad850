import { StyleSheet } from 'react-native';
import { useRazoruzuTranslation } from '@/app/i18n';
import { InfoSquare } from '@/ui/icons';
import { IconButton } from '@/ui/primitives';

interface Props {
  /** What it explains, for a screen reader. */
  marketName: string;
  onPress: () => void;
}

/** Stands first in a header, and reaches into the header's inset to be large enough for a finger. */
export function MarketTooltipTrigger({ marketName, onPress }: Props) {
  const { t } = useRazoruzuTranslation();
  return (
    <IconButton
      testID="marketTooltipTrigger"
      aria-label={t('sb_sports:marketTooltip.open', { marketName })}
      icon={InfoSquare}
      width={20}
      height={20}
      hitSlop={0}
      style={styles.button}
      onPress={onPress}
    />
  );
}

const styles = StyleSheet.create({
  button: {
    width: 40,
    height: 40,
    marginLeft: -12,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
