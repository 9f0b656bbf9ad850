import { type StyleProp, View, type ViewStyle } from 'react-native';
import { HEADING_ROLES } from '@/platform/headingRoles';
import { BasePressable, type BasePressableProps } from './BasePressable';

interface Props extends BasePressableProps {
  level: number;
  frameStyle?: StyleProp<ViewStyle>;
}

/** A title that can be pressed, such as that of a card that opens and closes. */
export function HeadingButton({ level, frameStyle, ...button }: Props) {
  return (
    <View role={HEADING_ROLES.frame} aria-level={level} style={frameStyle}>
      <BasePressable {...button} role={HEADING_ROLES.pressable} />
    </View>
  );
}
