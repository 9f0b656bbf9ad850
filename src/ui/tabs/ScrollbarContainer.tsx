import type { Ref } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';
import { BottomSheetScrollView } from '@/kit/sheets';

interface ScrollbarContainerProps extends ScrollViewProps {
  isBottomSheet?: boolean;
  ref?: Ref<ScrollView>;
}

/** A scroll view whose content takes a press at once, also while the keyboard is up. */
export function ScrollbarContainer({ isBottomSheet, ...props }: ScrollbarContainerProps) {
  if (isBottomSheet) return <BottomSheetScrollView {...props} />;
  return <ScrollView {...props} keyboardShouldPersistTaps="handled" />;
}
