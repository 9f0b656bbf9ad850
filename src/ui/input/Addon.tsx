import type { ReactNode } from 'react';
import { TouchableView, type TouchableViewProps } from '@/kit/ui';
import { FRAME_PRESS_PROPS } from './useInputFocus';

export type AddonProps = Omit<TouchableViewProps, 'children'> & {
  shouldFocusOnPress?: boolean;
};

type Props = AddonProps & { focusInput: () => void; children: ReactNode };

const DECORATION = { ...FRAME_PRESS_PROPS, animateOpacity: false } as const;

/** A pressable area beside an input's text. Without `onPress` it is mere decoration. */
export function Addon({ shouldFocusOnPress = true, onPress, focusInput, ...props }: Props) {
  return (
    <TouchableView
      {...(!onPress && DECORATION)}
      {...props}
      onPress={(event) => {
        onPress?.(event);
        if (shouldFocusOnPress) focusInput();
      }}
    />
  );
}
