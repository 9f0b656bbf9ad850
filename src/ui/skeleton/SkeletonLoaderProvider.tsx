import { createContext, useState, type ReactNode } from 'react';
import { createPulse, type Pulse } from './pulse';

export const SkeletonLoaderContext = createContext<Pulse | null>(null);

/** Makes all blocks under it pulse in step. Outside it they stand still. */
export function SkeletonLoaderProvider({ children }: { children: ReactNode }) {
  const [pulse] = useState(createPulse);
  return <SkeletonLoaderContext value={pulse}>{children}</SkeletonLoaderContext>;
}
