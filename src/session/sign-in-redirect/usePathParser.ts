import { getStateFromPath, LinkingContext } from '@react-navigation/native';
import { use } from 'react';
import type { PathParser } from './routeChains';

/** Reads a path exactly as a deep link is read, short links included. */
export function usePathParser(): PathParser {
  const { options } = use(LinkingContext);
  return (path) => (options?.getStateFromPath ?? getStateFromPath)(path, options?.config);
}
