import { type NavigationAction, useNavigation, usePreventRemove } from '@react-navigation/core';
import { useCallback, useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { useIsFocused } from './focus';
import { useSystemBackHandler } from './useSystemBackHandler';

interface GuardOptions {
  enabled: boolean | (() => boolean);
}

/**
 * Holds back whatever would remove the caller's screen while it has focus. `active`: something is
 * held back and waits for `accept`, which lets it happen, or `reject`. The phone's back key never
 * leaves such a screen.
 */
export function useGuard({ enabled }: GuardOptions) {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const heldBack = useRef<NavigationAction>(undefined);
  const [active, setActive] = useState(false);

  const isEnabled = typeof enabled === 'function' ? enabled() : enabled;
  usePreventRemove(isEnabled && isFocused, ({ data }) => {
    Keyboard.dismiss();
    heldBack.current = data.action;
    setActive(true);
  });

  const settle = useCallback(
    (isAccepted: boolean) => {
      const action = heldBack.current;
      heldBack.current = undefined;
      setActive(false);
      // React Navigation marks an action with the screens that have seen it, so dispatching the
      // same object passes this guard.
      if (isAccepted && action) navigation.dispatch(action);
    },
    [navigation],
  );
  const accept = useCallback(() => settle(true), [settle]);
  const reject = useCallback(() => settle(false), [settle]);

  useSystemBackHandler({
    callback: () => {
      if (active) reject();
    },
  });

  return { active, accept, reject };
}
