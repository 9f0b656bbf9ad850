import { Keyboard, StatusBar } from 'react-native';

/**
 * Tells how much height the keyboard leaves below the status bar when it has come, and nothing when
 * it has gone. Its own height would not tell: Android leaves out what lies over the system's bar.
 */
export function onKeyboardChange(listener: (roomAbove: number | undefined) => void): () => void {
  const subscriptions = [
    Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) =>
      listener(endCoordinates.screenY - (StatusBar.currentHeight ?? 0)),
    ),
    Keyboard.addListener('keyboardDidHide', () => listener(undefined)),
  ];
  return () => subscriptions.forEach((subscription) => subscription.remove());
}

/** Props of a view whose buttons leave the focus in the field, as every button does on the phone. */
export const keepsFocus: object = {};
