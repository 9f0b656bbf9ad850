import { Text, View } from 'react-native';
import { TouchableView } from '@/kit/ui';
import { Minus, Plus } from '@/ui/icons';
import { createThemedStyles, useTheme } from '@/ui/theme';
import { rowText } from '../../rowText';

export interface TotalSteps {
  /** The lines next to the one that is shown; none at the ends of the list. */
  lower?: string;
  higher?: string;
  onChange: (total: string) => void;
}

const STEPS = {
  down: { Icon: Minus, testID: 'base-market-total-decrease' },
  up: { Icon: Plus, testID: 'base-market-total-increase' },
};

/** Steps through the lines of a total. Its two labels are the titles of the rows' two buttons. */
export function TotalMarketSwitcher(
  props: TotalSteps & { selectionNames: readonly string[]; width: number },
) {
  const {
    lower,
    higher,
    onChange,
    selectionNames: [under, over],
    width,
  } = props;
  const styles = useStyles();

  return (
    <View style={[styles.switcher, { width }]}>
      <StepButton step="down" label={under} total={lower} onChange={onChange} />
      <StepButton step="up" label={over} total={higher} onChange={onChange} />
    </View>
  );
}

interface StepProps extends Pick<TotalSteps, 'onChange'> {
  step: keyof typeof STEPS;
  label?: string;
  /** The line that a press leads to. */
  total?: string;
}

function StepButton({ step, label, total, onChange }: StepProps) {
  const styles = useStyles();
  const { colors } = useTheme().theme;
  const { Icon, testID } = STEPS[step];

  return (
    <TouchableView
      testID={testID}
      animateOpacity={false}
      disabled={!total}
      hitSlop={{ top: 6, bottom: 6 }}
      onPress={() => total && onChange(total)}
      style={[styles.button, step === 'up' && styles.iconLast]}
    >
      <Icon width={16} height={16} stroke={total ? colors.brandYellow : colors.gray2} />
      {/* The number of the line comes last in the text, and a narrow button must not cut it off. */}
      <Text numberOfLines={2} style={[styles.label, !total && styles.labelAtEnd]}>
        {label}
      </Text>
    </TouchableView>
  );
}

const useStyles = createThemedStyles((theme) => ({
  switcher: {
    flexDirection: 'row',
    gap: 1,
    overflow: 'hidden',
    borderRadius: theme.radius.sm - 2,
    backgroundColor: theme.colors.divider1,
  },
  button: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    height: 28 * theme.boxScale,
    paddingHorizontal: 3,
    backgroundColor: theme.colors.dark400,
  },
  iconLast: { flexDirection: 'row-reverse' },
  label: {
    ...rowText(theme, 'sm', '500'),
    flex: 1,
    lineHeight: 12 * theme.letterScale,
    textAlign: 'center',
  },
  // It still says what the odds below are for, so it stays readable.
  labelAtEnd: { color: theme.colors.dark100 },
}));
