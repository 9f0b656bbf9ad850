import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import type { SelectionIds } from '../lines/selectors';
import { MarketOddsButton } from './MarketOddsButton';
import { useRowStyles } from './useRowStyles';

interface SelectionRowProps extends SelectionIds {
  /** The name in the smaller size of tables. */
  isInTable?: boolean;
  /** Shares a `SelectionCells` line with others, in place of taking a row of its own. */
  isCell?: boolean;
  isMarginZero?: boolean;
  style?: StyleProp<ViewStyle>;
  name: string;
  /** For a screen reader, where the name needs its column's heading. */
  spokenName?: string;
  /** Begins the button's test id. */
  testID?: string;
}

/** A name and its odds button. */
export function SelectionRow({
  marketId,
  selectionId,
  name,
  spokenName = name,
  isCell,
  isInTable = isCell,
  isMarginZero,
  style,
  testID = 'marketSelectionRowOddsButton',
}: SelectionRowProps) {
  const styles = useRowStyles();
  return (
    <View style={[styles.selection, isCell ? styles.cell : styles.row, style]}>
      {/* The button says it too. */}
      <Text aria-hidden style={isInTable ? styles.tableName : styles.name}>
        {name}
      </Text>
      <MarketOddsButton
        testID={`${testID}.${selectionId}`}
        marketId={marketId}
        selectionId={selectionId}
        name={spokenName}
        isMarginZero={isMarginZero}
        buttonStyle={styles.button}
      />
    </View>
  );
}
