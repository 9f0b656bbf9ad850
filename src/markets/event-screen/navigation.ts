import { CommonActions, StackActions, useNavigation } from '@react-navigation/core';
import { useState } from 'react';
import {
  DUPLICATED_MOBILE_STACKS,
  MAIN_ROUTES,
  MAIN_SCREENS,
  POPULARS_SCREENS,
} from '@/app/routes';
import { useSystemBackHandler } from '@/kit/useSystemBackHandler';
import type { EventID } from '@/vocabulary';
import { useIsAroundKickOff } from '../list/kickOffMemory';

const BORROWING_TABS: readonly string[] = Object.values(DUPLICATED_MOBILE_STACKS);

/** Whether the screen slid up over another tab than its own, and so leaves downwards. */
export function useIsScreenModal(): boolean {
  const tabs = useNavigation().getParent()?.getState();
  // The screen stays in the tab in which it was opened, whichever has the focus later.
  const [isModal] = useState(BORROWING_TABS.includes(tabs?.routes[tabs.index]?.name ?? ''));
  return isModal;
}

/** Back, or home when a link opened the screen. The phone's back key does the same. */
export function useBackNavigation(): () => void {
  const navigation = useNavigation();

  function goBack() {
    if (navigation.canGoBack()) return navigation.goBack();
    // In the home tab a link has left no home page to lead to.
    if (navigation.getState()?.routeNames.includes(POPULARS_SCREENS.POPULAR))
      return navigation.dispatch(StackActions.replace(POPULARS_SCREENS.POPULAR));
    navigation.dispatch(
      CommonActions.navigate(MAIN_ROUTES.DASHBOARD, { screen: MAIN_SCREENS.POPULAR }),
    );
  }

  // The newest listener is asked first: one that came with the live screen would take the key from
  // an open search. So `EventScreen` listens for the screens before and after the kick-off.
  useSystemBackHandler({ callback: goBack, isEnabled: !useIsAroundKickOff() });
  return goBack;
}

/** The id in a route's parameter. A link with a broken "%" names no event. */
export function decodeEventId(parameter = ''): EventID {
  try {
    return decodeURIComponent(parameter);
  } catch {
    return '';
  }
}
