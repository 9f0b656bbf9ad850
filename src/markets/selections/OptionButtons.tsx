import { Text, View } from 'react-native';
import { BasePressable } from '@/kit/ui';
import { createThemedStyles } from '@/ui/theme';

interface Option<Id> {
  id: Id;
  title: string;
  isBlocked?: boolean;
}

interface Props<Id> {
  /** What is being chosen, for a screen reader. */
  label: string;
  options: readonly Option<Id>[];
  chosenId: Id | undefined;
  onChoose: (id: Id) => void;
  /** Begins the buttons' test ids. */
  testID: string;
}

/** A row of equal buttons of which one is chosen. Choosing bets nothing: the price below does. */
export function OptionButtons<Id extends string | number>(props: Props<Id>) {
  const { label, options, chosenId, onChoose, testID } = props;
  const styles = useStyles();

  return (
    <View role="radiogroup" aria-label={label} style={styles.row}>
      {options.map(({ id, title, isBlocked }) => (
        <BasePressable
          key={id}
          testID={`${testID}${id}`}
          role="radio"
          aria-checked={id === chosenId}
          disabled={isBlocked}
          onPress={() => onChoose(id)}
          style={[styles.option, id === chosenId && styles.chosen, isBlocked && styles.blocked]}
        >
          <Text style={[styles.title, id === chosenId && styles.chosenTitle]}>{title}</Text>
        </BasePressable>
      ))}
    </View>
  );
}

const useStyles = createThemedStyles(({ colors, fonts, radius, spacing, letterScale }) => ({
  row: { flexDirection: 'row', gap: spacing.xs },
  option: {
    flex: 1,
    minHeight: 40,
    padding: spacing.xs,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: radius.sm,
    borderColor: colors.divider1,
    backgroundColor: colors.dark800,
  },
  // Not yellow all over: that is the look of a selection on the slip.
  chosen: { borderColor: colors.brandYellow, backgroundColor: colors.dark400 },
  blocked: { opacity: 0.4 },
  title: {
    ...fonts.default,
    lineHeight: 16 * letterScale,
    textAlign: 'center',
    color: colors.dark100,
  },
  chosenTitle: { fontWeight: '600', color: colors.white },
}));
