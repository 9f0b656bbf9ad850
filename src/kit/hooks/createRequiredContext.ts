import { createContext, use } from 'react';

/** A context and its reader, which throws "Missing <name>" outside the provider. */
export function createRequiredContext<T>(providerName: string) {
  const Context = createContext<T | undefined>(undefined);
  Context.displayName = providerName;

  function useValue(): T {
    const value = use(Context);
    if (value === undefined) throw new Error(`Missing ${providerName}`);
    return value;
  }

  return [Context, useValue] as const;
}
