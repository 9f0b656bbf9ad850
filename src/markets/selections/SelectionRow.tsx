import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { useLanguage } from '@/app/i18n';
import { useEvent } from '@/offer/event';
import { useAppSelector } from '@/offer/store';
import { type SelectionIds, selectionNameSelector } from '../lines/selectors';
import { MarketOddsButton } from './MarketOddsButton';
import { useRowStyles } from './useRowStyles';

interface RowProps extends SelectionIds {
  /** The name in the smaller size of tables. */
  isInTable?: boolean;
  /** Shares a `SelectionCells` line with others, in place of taking a row of its own. */
  isCell?: boolean;
  isMarginZero?: boolean;
  style?: StyleProp<ViewStyle>;
}

interface SelectionRowProps extends RowProps {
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
      <Text numberOfLines={3} style={isInTable ? styles.tableName : styles.name}>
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

/** A row under the name that the feed gives the selection. */
export function NewMarketSelectionRow({
  alternativeName,
  ...row
}: RowProps & { alternativeName?: string }) {
  const { eventId } = useEvent();
  const language = useLanguage();
  const name = useAppSelector((state) => selectionNameSelector(state, eventId, row, language));
  return <SelectionRow {...row} name={alternativeName || name} />;
}
