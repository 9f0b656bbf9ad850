import { AccessibilityInfo } from 'react-native';

/** Has a screen reader say this once it is silent. */
export const announce = (text: string) => AccessibilityInfo.announceForAccessibility(text);
