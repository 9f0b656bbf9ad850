import { onBackKey } from '@/platform/backKey';
import { useFocusEffect } from './focus';
import { useLatest } from './hooks';

interface Props {
  callback: () => void;
  isEnabled?: boolean;
}

/** While the caller's screen has focus, the phone's back key runs this and nothing else. */
export function useSystemBackHandler({ callback, isEnabled = true }: Props) {
  // The newest listener is asked first. Subscribing again at each render would take the key from a
  // modal that opened later.
  const latest = useLatest(callback);
  useFocusEffect(
    () =>
      isEnabled
        ? onBackKey(() => {
            latest.current();
            return true;
          })
        : undefined,
    [latest, isEnabled],
  );
}
