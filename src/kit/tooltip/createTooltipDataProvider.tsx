import type { ReactNode } from 'react';
import { createRequiredContext } from '@/kit/hooks';

/** A provider that hands its properties to whoever below calls `useData`. */
export function createTooltipDataProvider<T extends object>(name: string) {
  const [DataContext, useData] = createRequiredContext<T>(name);

  function Provider(props: T & { children: ReactNode }) {
    return <DataContext value={props}>{props.children}</DataContext>;
  }

  return { Provider, useData };
}
