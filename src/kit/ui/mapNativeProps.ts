import type { AccessibilityProps } from 'react-native';

export interface NativeProps extends Pick<
  AccessibilityProps,
  'accessibilityHint' | 'accessibilityLabel' | 'accessibilityRole' | 'accessibilityState'
> {
  testID?: string;
}

/**
 * The accessibility properties and test id that are set and not empty, and nothing else.
 * The state comes out as `aria-*`, the only form that the browser reads as well as the phone.
 */
export function mapNativeProps(props: NativeProps): AccessibilityProps & { testID?: string } {
  const state = props.accessibilityState;
  const mapped = {
    accessibilityHint: props.accessibilityHint,
    accessibilityLabel: props.accessibilityLabel,
    accessibilityRole: props.accessibilityRole,
    testID: props.testID,
    'aria-busy': state?.busy,
    'aria-checked': state?.checked,
    'aria-disabled': state?.disabled,
    'aria-expanded': state?.expanded,
    'aria-selected': state?.selected,
  };
  return Object.fromEntries(
    Object.entries(mapped).filter(([, value]) => value !== undefined && value !== ''),
  );
}
