import { useState } from 'react';
import { StyleSheet, type ImageStyle, type TextStyle, type ViewStyle } from 'react-native';
import { useTheme } from './ThemeProvider';
import type { Theme } from './themes';

type Styles = Record<string, ViewStyle | TextStyle | ImageStyle>;

/**
 * Makes a hook that gives the factory's styles for the current theme and the hook's arguments.
 * Without arguments all components share one sheet per theme: prefer that in rows of long lists.
 */
export function createThemedStyles<Sheet extends Styles, Args extends unknown[] = []>(
  factory: (theme: Theme, ...args: Args) => Sheet,
) {
  const sharedSheets = new WeakMap<Theme, Sheet>();

  function getSheet(theme: Theme, ...args: Args): Sheet {
    if (args.length > 0) return StyleSheet.create(factory(theme, ...args));
    const sheet = sharedSheets.get(theme) ?? StyleSheet.create(factory(theme, ...args));
    sharedSheets.set(theme, sheet);
    return sheet;
  }

  return function useStyles(...args: Args): Sheet {
    const { theme } = useTheme();
    const [getOwnSheet] = useState(() => rememberLast(getSheet));
    return getOwnSheet(theme, ...args);
  };
}

function rememberLast<Args extends unknown[], Result>(compute: (...args: Args) => Result) {
  let last: { args: Args; result: Result } | undefined;
  return (...args: Args): Result => {
    if (!last || !areSame(last.args, args)) last = { args, result: compute(...args) };
    return last.result;
  };
}

function areSame(a: unknown[], b: unknown[]) {
  return a.length === b.length && a.every((value, index) => Object.is(value, b[index]));
}
