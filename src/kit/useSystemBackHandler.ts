import { onBackKey } from '@/platform/backKey';
import { useFocusEffect } from './focus';
import { useLatest } from './hooks';

/** While the caller's screen has focus, the phone's back key runs this and nothing else. */
export function useSystemBackHandler({ callback }: { callback: () => void }) {
  // The newest listener is asked first: listening anew would take the key from an open modal.
  const latest = useLatest(callback);
  useFocusEffect(
    () =>
      onBackKey(() => {
        latest.current();
        return true;
      }),
    [latest],
  );
}
