import { Dimensions, Keyboard } from 'react-native';

/** Tells how much height the keyboard leaves when it has come, and nothing when it has gone. */
export function onKeyboardChange(listener: (roomAbove: number | undefined) => void): () => void {
  const subscriptions = [
    Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) =>
      listener(Dimensions.get('window').height - endCoordinates.height),
    ),
    Keyboard.addListener('keyboardDidHide', () => listener(undefined)),
  ];
  return () => subscriptions.forEach((subscription) => subscription.remove());
}

/** Props of a view whose buttons leave the focus in the field, as every button does on the phone. */
export const keepsFocus: object = {};
