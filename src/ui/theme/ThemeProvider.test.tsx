/*
 * Mounts the provider, the hook for themed styles and the switcher, and checks which theme reaches
 * the components below them. Changes go through `act`, and the outcome is then read from
 * `result.current` or from the screen.
 */
import { act, render, renderHook, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Uniwind } from 'uniwind';
import { applyClassTheme } from '@/kit/styles';
import { createScreen } from '@/testing/createScreen';
import { createThemedStyles, ThemeProvider, themes, ThemeSwitcher, useTheme } from '.';

test('a theme is set by name, and an unknown name changes nothing', () => {
  const { result } = renderHook(useTheme, { wrapper: ThemeProvider });
  const { setThemeByName } = result.current;
  expect(result.current.theme).toBe(themes.dark);

  act(() => setThemeByName('fantasy'));
  // Each plain object inherits a `constructor`, so a bare lookup in `themes` would find something.
  // The name is matched against the list of theme names instead, and fantasy stays.
  act(() => setThemeByName('constructor'));
  expect(result.current).toMatchObject({ theme: themes.fantasy, activeThemeName: 'fantasy' });
  // `ThemeEffect` has this setter among the dependencies of its focus effect: a new one after each
  // theme change would run the effect again.
  expect(result.current.setThemeByName).toBe(setThemeByName);
});

test('a record of its own can be the theme, also under a known name', () => {
  const { result } = renderHook(useTheme, { wrapper: ThemeProvider });
  for (const [name, activeThemeName] of [
    ['winter', 'dark'],
    ['fantasy', 'fantasy'],
  ]) {
    // A copy is not one of the records made per text size, so it comes back as the same object.
    // "winter" is no known name, which makes the active name fall back to "dark".
    const own = { ...themes.dark, name: name! };
    act(() => result.current.setTheme(own));
    expect(result.current.theme).toBe(own);
    expect(result.current.activeThemeName).toBe(activeThemeName);
  }
});

test('themed styles are built anew only for another theme or argument', () => {
  const useStyles = createThemedStyles(({ colors }, width: number) => ({
    box: { width, backgroundColor: colors.dark800 },
  }));
  const { result, rerender } = renderHook(
    (width: number) => ({ styles: useStyles(width), access: useTheme() }),
    {
      wrapper: ThemeProvider,
      initialProps: 10,
    },
  );
  const first = result.current.styles;

  // Same theme and same width: the hook hands out its last sheet, not an equal new one.
  rerender(10);
  expect(result.current.styles).toBe(first);
  rerender(20);
  act(() => result.current.access.setTheme(themes.fantasy));
  expect(result.current.styles.box).toEqual({ width: 20, backgroundColor: '#0A191A' });
});

test('a switcher waits for focus, and switches the class names for as long as it has it', () => {
  const { Screen, focus, blur } = createScreen();
  const Name = () => <Text>{useTheme().theme.name}</Text>;
  const page = (isFantasy: boolean) => (
    <Screen>
      <ThemeSwitcher isFantasy={isFantasy}>
        <Name />
      </ThemeSwitcher>
    </Screen>
  );
  applyClassTheme(); // As the app does at its start.
  render(page(false));

  act(blur);
  // The provider reads its initial theme once, so the new name has to wait for the focus effect.
  screen.rerender(page(true));
  expect(screen.getByText('dark')).toBeOnTheScreen();
  expect(Uniwind.currentTheme).toBe('dark');

  act(focus);
  expect(screen.getByText('fantasy')).toBeOnTheScreen();
  expect(Uniwind.currentTheme).toBe('fantasy');

  // Losing focus gives back the class names, while the provider's own theme stays as it was last
  // set.
  act(blur);
  expect(screen.getByText('fantasy')).toBeOnTheScreen();
  expect(Uniwind.currentTheme).toBe('dark');
});
