/*
 * Draws the picks made on one event as a timeline: a dot per pick, joined by a line, inside the
 * shared event frame. The price belongs to the group and stands beside the event's name, whereas
 * each row has only its own status.
 */
import { Text, View } from 'react-native';
import { formatOdds } from '@/app/format';
import { createThemedStyles } from '@/ui/theme';
import { useMyBetItemProps } from '../../model/MyBetItemProps';
import { MyBetStatusIcon } from '../summary/MyBetStatusIcon';
import { useCardText } from '../useCardText';
import { MyBetSelectionItemCardFrame } from './MyBetSelectionItemCardFrame';
import type { BuilderLeg, PlainLeg } from './rules';

/**
 * Also the base for the line's start and the names' margin, so a new size moves those along; the
 * line's `left` has to be adapted by hand.
 */
const DOT_SIZE = 7;
/** From a row's top to its dot, which stands level with the market's name. */
const DOT_TOP = 9;

export function MyBetBuilderSelectionItem({ eventId, odds, selections }: BuilderLeg) {
  const text = useCardText();
  const { myBetId } = useMyBetItemProps();

  // All picks lie on the same event, so the first one supplies its name. Odds are null when the
  // bet itself is a builder, and the header then stays without a price.
  return (
    <MyBetSelectionItemCardFrame
      eventId={eventId}
      eventName={selections[0]?.eventName ?? ''}
      headerContent={odds ? <Text style={text.strong}>{formatOdds(odds)}</Text> : null}
      testID={`myBetBuilderSelectionItem-${myBetId}`}
    >
      <View>
        {selections.map((leg, index) => (
          <MyBetBuilderSelectionRow
            key={leg.selectionRefId}
            {...leg}
            isLast={index === selections.length - 1}
          />
        ))}
      </View>
    </MyBetSelectionItemCardFrame>
  );
}

/**
 * Every row but the last draws the line down to its successor, so a single pick has a dot and no
 * line.
 */
function MyBetBuilderSelectionRow(props: PlainLeg & { isLast: boolean }) {
  const styles = useStyles();
  const text = useCardText();
  return (
    <View style={styles.row}>
      {!props.isLast && <View style={styles.connector} />}
      <View style={styles.dot} />
      <View style={styles.names}>
        <Text style={text.muted}>{props.marketName}</Text>
        <Text style={text.plain}>{props.selectionName}</Text>
      </View>
      <MyBetStatusIcon status={props.status} />
    </View>
  );
}

/**
 * Dot and line are absolute and take no room, hence the names' left margin of 7 + 10 = 17. The dot
 * covers 9 to 16 from the row's top; the line starts at 16 and runs 9 past the row's bottom, which
 * is where the next dot begins. This holds only while the rows touch, so a gap between them would
 * break the line. With a dot 7 wide, `left: 3` and a width of 1 put the line in its middle.
 */
const useStyles = createThemedStyles(({ colors, spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm, paddingVertical: spacing.xs },
  dot: {
    position: 'absolute',
    top: DOT_TOP,
    width: DOT_SIZE,
    height: DOT_SIZE,
    borderWidth: 2,
    borderRadius: DOT_SIZE,
    borderColor: colors.brandYellow,
    backgroundColor: colors.dark800,
  },
  // From this dot to the next, however many lines the names take.
  connector: {
    position: 'absolute',
    top: DOT_TOP + DOT_SIZE,
    bottom: -DOT_TOP,
    left: 3,
    width: 1,
    backgroundColor: colors.brandYellow,
  },
  names: { flex: 1, marginLeft: DOT_SIZE + 10 },
}));
