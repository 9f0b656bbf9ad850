import { NavigationContext } from '@react-navigation/core';
import {
  type ContextType,
  type DependencyList,
  type EffectCallback,
  use,
  useCallback,
  useEffect,
  useSyncExternalStore,
} from 'react';

type Screen = ContextType<typeof NavigationContext>;

// Outside every screen (root layout, modal host, toast host) a caller counts as focused.
const hasFocus = (screen: Screen) => screen?.isFocused() ?? true;

/**
 * Hears the parents too: after two moves in one go, to another tab and then off all tabs, the first screen
 * gets no "blur" of its own.
 */
function watchFocus(screen: Screen, listener: () => void) {
  const stops: (() => void)[] = [];
  for (let part = screen; part; part = part.getParent())
    stops.push(part.addListener('focus', listener), part.addListener('blur', listener));
  return () => stops.forEach((stop) => stop());
}

export function useIsFocused(): boolean {
  const screen = use(NavigationContext);
  const subscribe = useCallback((listener: () => void) => watchFocus(screen, listener), [screen]);
  return useSyncExternalStore(subscribe, () => hasFocus(screen));
}

/**
 * Runs the effect when the caller's screen gains focus and when a dependency changes while it has
 * it; cleans up on blur, before a new run and on unmount. A change of focus renders nothing anew.
 */
export function useFocusEffect(effect: EffectCallback, deps: DependencyList, followsFocus = true) {
  'use no memo';
  const enclosingScreen = use(NavigationContext);
  const screen = followsFocus ? enclosingScreen : undefined;

  useEffect(() => {
    let isRunning = false;
    let cleanUp: ReturnType<EffectCallback>;

    function setRunning(shouldRun: boolean) {
      if (shouldRun === isRunning) return;
      isRunning = shouldRun;
      if (shouldRun) cleanUp = effect();
      else cleanUp?.();
    }

    const stopWatching = watchFocus(screen, () => setRunning(hasFocus(screen)));
    setRunning(hasFocus(screen));
    return () => {
      stopWatching();
      setRunning(false);
    };
    // oxlint-disable-next-line react/exhaustive-deps -- the caller's list is checked at the caller
  }, [screen, ...deps]);
}
