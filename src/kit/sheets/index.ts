// The sheet follows the keyboard by itself, so an input inside it needs nothing of its own.
export { TextInput as BottomSheetTextInput } from 'react-native';

export { BottomSheetScrollView } from './BottomSheetScrollView';
export { Sheet } from './Sheet';
export { useSheetDuration } from './useSheetMotion';
