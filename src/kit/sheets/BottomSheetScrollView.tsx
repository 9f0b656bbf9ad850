import type { Ref } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';

/**
 * A scroll view for the inside of a sheet. A press on its content counts at once, also while the
 * keyboard is up. It takes a drag before the sheet does, so scrolling never moves the sheet.
 */
export function BottomSheetScrollView(props: ScrollViewProps & { ref?: Ref<ScrollView> }) {
  return <ScrollView keyboardShouldPersistTaps="handled" nestedScrollEnabled {...props} />;
}
