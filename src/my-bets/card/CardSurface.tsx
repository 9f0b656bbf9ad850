import type { ReactNode } from 'react';
import { type Role, type StyleProp, View, type ViewStyle } from 'react-native';
import { TouchableView } from '@/kit/ui';

interface Props {
  onPress?: () => void;
  /** What it is to a screen reader while it can be pressed. */
  role: Role;
  style: StyleProp<ViewStyle>;
  testID: string;
  children: ReactNode;
}

/** Without `onPress` a plain box: a disabled pressable would call all that is in it disabled too. */
export function CardSurface({ onPress, role, ...props }: Props) {
  return onPress ? <TouchableView {...props} role={role} onPress={onPress} /> : <View {...props} />;
}
