import type { Ref } from 'react';
import type { Text } from 'react-native';

/** Android shrinks a text that has `adjustsFontSizeToFit`; a browser needs to be told its size. */
export const useFittingRef: () => Ref<Text> | undefined = () => undefined;
