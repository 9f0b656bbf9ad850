import { type ComponentType, createContext, createElement, use } from 'react';
import { ownValue } from '@/kit/data';

/** By route id. The root hands them in, because the features that count lie above the menus. */
export const RouteBadgesContext = createContext<Record<string, ComponentType>>({});

/** The count beside a destination's name, on its tile and in the drawer. */
export function RouteBadge({ routeId }: { routeId: string }) {
  const badge = ownValue(use(RouteBadgesContext), routeId);
  return badge ? createElement(badge) : null;
}
