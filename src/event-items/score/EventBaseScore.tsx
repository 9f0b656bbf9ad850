import { Text, View } from 'react-native';
import { createThemedStyles } from '@/ui/theme';
import type { EventID } from '@/vocabulary';
import { LINE_HEIGHT, rowText } from '../rowText';

interface Props {
  eventId: EventID;
  title: string;
  titleTestId: string;
  firstScore: number | string;
  secondScore: number | string;
  firstScoreColor: string;
  secondScoreColor: string;
  /** The match score, which stands on a box of its own. */
  isFinalScore?: boolean;
}

/** One column: a title above two scores that stand level with the two names. */
export function EventBaseScore(props: Props) {
  const { eventId, titleTestId } = props;
  const styles = useStyles();

  return (
    <View style={styles.column}>
      <Text numberOfLines={1} testID={titleTestId + eventId} style={styles.title}>
        {props.title}
      </Text>
      <View style={props.isFinalScore && styles.finalBox}>
        <Text
          numberOfLines={1}
          testID={`${titleTestId}First${eventId}`}
          style={[styles.score, { color: props.firstScoreColor }]}
        >
          {props.firstScore}
        </Text>
        <Text
          numberOfLines={1}
          testID={`${titleTestId}Second${eventId}`}
          style={[styles.score, { color: props.secondScoreColor }]}
        >
          {props.secondScore}
        </Text>
      </View>
    </View>
  );
}

const useStyles = createThemedStyles((theme) => ({
  // As wide as two digits, so that the columns stay put when a score passes nine.
  column: { minWidth: 17 * theme.boxScale },
  title: {
    ...rowText(theme, 'sm'),
    lineHeight: LINE_HEIGHT * theme.letterScale,
    textAlign: 'center',
    color: theme.colors.dark100,
  },
  score: {
    ...rowText(theme, 'md', '700'),
    lineHeight: LINE_HEIGHT * theme.letterScale,
    textAlign: 'center',
    fontVariant: ['tabular-nums'],
  },
  finalBox: {
    paddingHorizontal: 2,
    borderRadius: theme.radius.sm,
    backgroundColor: theme.colors.dark400,
  },
}));
