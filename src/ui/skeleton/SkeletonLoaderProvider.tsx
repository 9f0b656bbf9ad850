import { createContext, useState, type ReactNode } from 'react';
import { createPulse, type Pulse } from './pulse';

export const SkeletonLoaderContext = createContext<Pulse | null>(null);

interface Props {
  /** At which the pulse begins, and to which it returns. */
  initialOpacity?: number;
  children: ReactNode;
}

/** Makes all blocks under it pulse in step. Outside it they stand still. */
export function SkeletonLoaderProvider({ initialOpacity = 0.4, children }: Props) {
  const [pulse] = useState(() => createPulse(initialOpacity));
  return <SkeletonLoaderContext value={pulse}>{children}</SkeletonLoaderContext>;
}
