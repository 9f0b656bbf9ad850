/*
 * Builds one router from the library's navigation, its path linking, a way out to external
 * addresses and an optional guard, and hands it down by context.
 */
import { useLinkTo, useNavigation } from '@react-navigation/native';
import { useMemo, type ReactNode } from 'react';
import { unifiedRouter, type RouterGuard, UnifiedRouterContext } from '@/app/router';
import { captureException } from '@/kit/reporting';
import { openAddress } from '@/platform/links';

interface Props {
  /**
   * Pass a stable function: a new one on each render makes a new router and reruns the effects
   * that depend on it.
   */
  guard?: RouterGuard;
  children: ReactNode;
}

export function UnifiedRouterProvider({ guard, children }: Props) {
  const navigation = useNavigation();
  const linkTo = useLinkTo();
  // Effects all over the app list the router among their inputs.
  const router = useMemo(
    () => unifiedRouter({ navigation, linkTo, openOutside, guard }),
    [navigation, linkTo, guard],
  );
  return <UnifiedRouterContext value={router}>{children}</UnifiedRouterContext>;
}

function openOutside(url: string): void {
  openAddress(url).catch((error: unknown) =>
    captureException(error, { tags: { type: '[unifiedRouter]' } }),
  );
}
