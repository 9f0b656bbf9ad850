import { View, type StyleProp, type ViewStyle } from 'react-native';
import { DecreaseArrowIcon, IncreaseArrowIcon } from '@/kit/icons';
import { CHANGE_ODS_TYPE, type ChangeOddsType } from './oddsMark';

const INSET = { paddingLeft: 2 };

interface ChangeOddsArrowProps {
  changeOddsType?: ChangeOddsType;
  /** In place of green or red, on a ground where these would not show. */
  color?: string;
  style?: StyleProp<ViewStyle>;
}

export function ChangeOddsArrow({ changeOddsType, color, style }: ChangeOddsArrowProps) {
  if (!changeOddsType) return null;
  return (
    <View style={[INSET, style]}>
      {changeOddsType === CHANGE_ODS_TYPE.INCREASE ? (
        <IncreaseArrowIcon width={14} height={14} color={color} testID="odds-arrow-up" />
      ) : (
        <DecreaseArrowIcon width={14} height={14} color={color} testID="odds-arrow-down" />
      )}
    </View>
  );
}
