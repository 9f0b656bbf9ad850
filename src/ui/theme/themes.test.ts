/*
 * Compares the variables behind the class names in `global.css` with the theme records, so that a
 * value changed on one side alone fails. The sheet is read as plain text and cut into blocks, and
 * the theme is written out in the same notation. A variable that only one side has fails as well.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { themes, type Theme } from './themes';

const styleSheet = readFileSync(join(__dirname, '../../global.css'), 'utf8');

/**
 * The block ends at the first closing brace, so it must not hold nested ones. A declaration needs
 * a single space after its colon and a semicolon on the same line. An opening that is not found
 * gives an empty record.
 */
function readBlock(opening: string): Record<string, string> {
  const block = styleSheet.split(`${opening} {`)[1]?.split('}')[0] ?? '';
  const declarations = [...block.matchAll(/--([\w-]+): (.+);/g)];
  // Only the values go to upper case, which evens out hex colours. That is why the expected side
  // writes `PX`, `CALC` and `VAR`.
  return Object.fromEntries(declarations.map(([, name, value]) => [name, value?.toUpperCase()]));
}

const inPixels = (size: number) => `${size}PX`;

/**
 * Turns `xxl: 18` under "text" into `text-2xl`. Numbers go through `write`; strings pass
 * unchanged, so the themes must have their hex colours in upper case.
 */
function named(prefix: string, values: Record<string, string | number>, write = inPixels) {
  return Object.fromEntries(
    Object.entries(values).map(([name, value]) => [
      `${prefix}-${name.replace('xxl', '2xl')}`,
      typeof value === 'number' ? write(value) : value,
    ]),
  );
}

/**
 * The theme's font sizes have the letter scale worked in already, while the sheet multiplies by it
 * on use. The two can be compared only at a letter scale of 1.
 */
function getVariables({ colors, fontSizes, breakpoints, radius, spacing, fontFamily }: Theme) {
  const { status } = colors;
  return {
    spacing: `${spacing.xs}PX`,
    'font-sans': `'${fontFamily.primary.toUpperCase()}'`,
    ...named('text', fontSizes, (size) => `CALC(${size}PX * VAR(--LETTER-SCALE))`),
    ...named('breakpoint', breakpoints),
    ...named('radius', { sm: radius.sm, md: radius.md, lg: radius.lg }),
    ...named('color', {
      foreground: colors.white,
      background: colors.dark800,
      card: colors.dark600,
      'card-foreground': colors.gray1,
      muted: colors.dark400,
      'muted-foreground': colors.gray1,
      border: colors.divider1,
      'divider-2': colors.divider2,
      primary: colors.brandYellow,
      'primary-foreground': colors.dark800,
      destructive: status.dangerous2,
      'destructive-text': status.dangerousText,
      info: status.info1,
      success: status.confirmation2,
      'confirmation-1': status.confirmation2,
      'success-hover': status.confirmation3,
      'success-muted': status.confirmation1,
      'warning-muted': status.warning1,
      'base-100': colors.dark100,
      'base-200': colors.dark200,
      'base-300': colors.dark300,
      'base-400': colors.dark400,
      'base-500': colors.dark500,
      'base-600': colors.dark600,
      'base-700': colors.dark700,
      'base-800': colors.dark800,
      'base-900': colors.dark900,
      'yellow-400': colors.brightSun,
      white: colors.white,
      black: colors.dark,
    }),
  };
}

test.each([
  ['dark', themes.dark],
  ['fantasy', themes.fantasy],
  ['light', themes.dark],
])('class names in the engine\'s "%s" theme have the values of the style sheets', (name, theme) => {
  // The variant comes second, so its values win over the static ones. The "light" variant is held
  // to the values of the dark theme.
  const variables = { ...readBlock('@theme static'), ...readBlock(`@variant ${name}`) };
  expect(variables).toEqual(getVariables(theme));
});
