import { Pressable } from 'react-native';
import type * as Phone from './gesturePressable';

// A browser's clicks get through a sheet's drag, and only the plain pressable knows the keyboard.
export const GesturePressable: typeof Phone.GesturePressable = (props) => <Pressable {...props} />;
