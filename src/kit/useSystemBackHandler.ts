import { use } from 'react';
import { onBackKey } from '@/platform/backKey';
import { useFocusEffect } from './focus';
import { useLatest } from './hooks';
import { ModalEntryContext, topModalKeySelector, useModalsStore } from './modals';

interface Props {
  callback: () => void;
  isEnabled?: boolean;
}

/** While the caller's screen has focus, the phone's back key runs this and nothing else. */
export function useSystemBackHandler({ callback, isEnabled = true }: Props) {
  // The newest listener is asked first. Subscribing again at each render would take the key from a
  // modal that opened later.
  const latest = useLatest(callback);
  const isInModal = use(ModalEntryContext) !== undefined;
  useFocusEffect(
    () =>
      isEnabled
        ? onBackKey(() => {
            // A screen can change under an open modal, and then listens later than that.
            const isCovered = topModalKeySelector(useModalsStore.getState()) !== undefined;
            if (isCovered && !isInModal) return false;
            latest.current();
            return true;
          })
        : undefined,
    [latest, isEnabled, isInModal],
  );
}
