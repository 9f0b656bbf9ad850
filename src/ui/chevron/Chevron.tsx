/*
 * Draws the left-pointing icon and turns it clockwise to the wanted direction, so one drawing
 * serves all four.
 */
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { ChevronLeftIcon } from '@/ui/icons';

const ROTATIONS = { left: '0deg', up: '90deg', right: '180deg', down: '270deg' };

export type ChevronDirection = keyof typeof ROTATIONS;

interface ChevronProps {
  color?: string;
  direction?: ChevronDirection;
  size?: number;
  /**
   * Comes last in the list: a `transform` in it replaces the rotation instead of adding to it.
   */
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export function Chevron({ color, direction = 'left', size = 15, style, testID }: ChevronProps) {
  return (
    <View
      testID={testID}
      style={[{ padding: 4, transform: [{ rotate: ROTATIONS[direction] }] }, style]}
    >
      <ChevronLeftIcon width={size} height={size} color={color} />
    </View>
  );
}
