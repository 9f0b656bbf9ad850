import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Colors } from '../theme';
import type { ChangeOddsType } from './oddsMark';

const HEIGHT = 7;
const TEST_IDS = { INCREASE: 'odds-arrow-up', DECREASE: 'odds-arrow-down' };

interface ChangeOddsArrowProps {
  changeOddsType?: ChangeOddsType;
  /** In place of green or red, on a ground where these would not show. */
  color?: string;
  style?: StyleProp<ViewStyle>;
}

/** One view whose borders make a triangle: arrows come and go too often to be vector drawings. */
export function ChangeOddsArrow({ changeOddsType, color, style }: ChangeOddsArrowProps) {
  if (!changeOddsType) return null;
  const ink = color !== undefined && { borderTopColor: color, borderBottomColor: color };
  return (
    <View
      testID={TEST_IDS[changeOddsType]}
      style={[styles.triangle, styles[changeOddsType], ink, style]}
    />
  );
}

const styles = StyleSheet.create({
  triangle: {
    marginLeft: 3,
    borderLeftWidth: 4,
    borderRightWidth: 4,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
  },
  INCREASE: { borderBottomWidth: HEIGHT, borderBottomColor: Colors.status.confirmation2 },
  DECREASE: { borderTopWidth: HEIGHT, borderTopColor: Colors.status.dangerous2 },
});
