import type { ReactNode } from 'react';
import { createRequiredContext } from '@/kit/hooks';
import { useRefreshControl } from './useRefreshControl';

const [RefreshControlContext, useRefreshControlProvider] =
  createRequiredContext<ReturnType<typeof useRefreshControl>>('RefreshControlProvider');

export { useRefreshControlProvider };

/** One pull-to-refresh for a screen whose list and whose key are in different components. */
export function RefreshControlProvider({ children }: { children: ReactNode }) {
  const refreshControl = useRefreshControl();
  return <RefreshControlContext value={refreshControl}>{children}</RefreshControlContext>;
}
