import { NavigationContainerRefContext } from '@react-navigation/core';
import { use, useEffect, useState } from 'react';

/** The name of the innermost screen in focus. Works anywhere inside the navigation container. */
export function useNativeActiveScreen(): string | undefined {
  const container = use(NavigationContainerRefContext);
  const [name, setName] = useState<string>();

  useEffect(() => {
    if (!container) return undefined;
    const read = () => setName(container.isReady() ? container.getCurrentRoute()?.name : undefined);
    read();
    return container.addListener('state', read);
  }, [container]);

  return name;
}
