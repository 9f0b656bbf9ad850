import { Text, View } from 'react-native';
import { createThemedStyles } from '@/ui/theme';
import { unifiedEventDataLiveBadgeTextSelector, useEventDataStore } from '../row-data';
import { rowText } from '../rowText';

interface Props {
  text: string;
  testID?: string;
  textTestID?: string;
}

/** The match clock and the stage of the game. */
export function LiveEventItemBadge() {
  return <LiveBadge text={useEventDataStore(unifiedEventDataLiveBadgeTextSelector)} />;
}

/** The same for an event that has no row, with the text of `liveBadgeText`. */
export function LiveBadge({ text, testID = 'liveBadge', textTestID = 'matchTime' }: Props) {
  const styles = useStyles();
  return (
    <View testID={testID} style={styles.badge}>
      <Text numberOfLines={1} testID={textTestID} style={styles.text}>
        {`• ${text}`}
      </Text>
    </View>
  );
}

const useStyles = createThemedStyles((theme) => ({
  badge: {
    flexShrink: 1,
    paddingHorizontal: 4,
    borderRadius: theme.radius.sm,
    backgroundColor: theme.colors.status.dangerous3,
  },
  text: {
    ...rowText(theme, 'sm', '700'),
    lineHeight: 16 * theme.letterScale,
    fontVariant: ['tabular-nums'],
  },
}));
