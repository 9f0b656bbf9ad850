/*
 * Names the open screen and the screen a link leads to in one form, so that the two can be
 * compared. Both reduce a navigation state to its chain of active routes, while a separate walk
 * over the static navigator tree collects the linked screens.
 */
import {
  createPathConfigForStaticNavigation,
  getStateFromPath,
  type NavigationState,
  type PartialState,
} from '@react-navigation/core';
import type * as Navigator from '@/root/navigation/RootNavigator';
import type * as Stack from '@/root/navigation/RootStack';

/**
 * `require` runs in its place, after `./loadApp`, which is hoisted like an import.
 */
const { container }: typeof Navigator = require('@/root/navigation/RootNavigator');
const { RootStack }: typeof Stack = require('@/root/navigation/RootStack');

export { App } from './loadApp';

// A screen is named by its way through the navigators, such as "user > settings > limits".

export const focusedScreen = () => wayThrough(container.getRootState()).join(' > ');

export function screenOf(link: string) {
  const screens = createPathConfigForStaticNavigation(RootStack, {}, true) ?? {};
  return wayThrough(getStateFromPath(link, { screens })).join(' > ');
}

interface Entry {
  config?: { screens: Record<string, Entry> };
  screen?: Entry;
  linking?: unknown;
}

/** Every screen to which a navigator gives a link of its own. */
export function linkedScreens(entry = RootStack as Entry, way: string[] = []): string[] {
  const inner = (entry.screen ?? entry).config?.screens;
  // Only a leaf counts: a navigator's own `linking` is passed over, and so is the catch-all `*`.
  if (!inner) return entry.linking && entry.linking !== '*' ? [way.join(' > ')] : [];
  return Object.entries(inner).flatMap(([name, child]) => linkedScreens(child, [...way, name]));
}

function wayThrough(state?: NavigationState | PartialState<NavigationState>): string[] {
  // A state parsed from a link may have no index; its last route then counts as the active one.
  const route = state?.routes.at(state.index ?? -1);
  return route ? [route.name, ...wayThrough(route.state)] : [];
}
