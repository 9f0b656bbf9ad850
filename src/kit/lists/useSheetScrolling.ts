import { useIsInBottomSheet } from '../ui';

const IN_SHEET = { nestedScrollEnabled: true, keyboardShouldPersistTaps: 'handled' } as const;

/** In a sheet a list takes a drag before the sheet does, and a press counts with the keyboard up. */
export function useSheetScrolling(asBottomSheet: boolean | undefined) {
  const isInBottomSheet = useIsInBottomSheet();
  return (asBottomSheet ?? isInBottomSheet) ? IN_SHEET : undefined;
}
