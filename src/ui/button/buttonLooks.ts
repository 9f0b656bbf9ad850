/*
 * Turns the colours of the theme into a set of styles and inks for each button variant. One helper
 * makes boxes filled with a colour, the other boxes with a coloured border, and single variants
 * add to the result what they need beyond that.
 */
import type { TextStyle, ViewStyle } from 'react-native';
import type { Theme } from '../theme';

/**
 * The variant type comes from these keys. A key added here without a look in `getButtonLooks`
 * fails to compile.
 */
export const ButtonVariants = {
  main: 'main',
  secondary: 'secondary',
  darkBold: 'darkBold',
  confirm: 'confirm',
  outlineWhite: 'outlineWhite',
  outlineYellow: 'outlineYellow',
  outlineConfirm: 'outlineConfirm',
  text: 'text',
  danger: 'danger',
} as const;

export type ButtonVariant = keyof typeof ButtonVariants;

interface ButtonLook {
  normal: ViewStyle;
  pressed: ViewStyle;
  /**
   * Laid over `normal`, so it names only what changes.
   */
  disabled: ViewStyle;
  ink: string;
  disabledInk: string;
  title?: TextStyle;
}

export function getButtonLooks({ colors, fontSizes }: Theme): Record<ButtonVariant, ButtonLook> {
  const { status, white, dark100, dark200, dark400, dark800, gray3 } = colors;
  const darkInk = { ink: dark800, disabledInk: dark100 };

  return {
    main: { ...filled(colors.brandYellow, colors.brightSun, dark400), ...darkInk },
    secondary: { ...filled(white, colors.barleyWhite, dark400), ...darkInk },
    darkBold: {
      ...filled(dark400, dark200, colors.dark900),
      ink: white,
      disabledInk: white,
      title: { fontSize: fontSizes.lg, fontWeight: '600' },
    },
    confirm: {
      ...filled(status.confirmation2, status.confirmation1, colors.gray2),
      ink: dark800,
      disabledInk: gray3,
    },
    danger: {
      ...filled(status.dangerous1, status.dangerous3, dark400),
      ink: white,
      disabledInk: dark100,
    },
    outlineWhite: outlined(white, 'rgba(255, 255, 255, 0.08)', dark200),
    outlineYellow: outlined(colors.brandYellow, 'rgba(255, 186, 0, 0.08)', dark200),
    outlineConfirm: outlined(status.confirmation2, 'rgba(48, 203, 74, 0.08)', gray3),
    text: {
      normal: {},
      pressed: { opacity: 0.8 },
      disabled: { opacity: 0.8 },
      ink: white,
      disabledInk: dark200,
      title: { textDecorationLine: 'underline' },
    },
  };
}

/**
 * Gives the boxes without inks. The variant has to add `ink` and `disabledInk` to make a whole
 * look.
 */
function filled(normal: string, pressed: string, disabled: string) {
  return {
    normal: { backgroundColor: normal },
    pressed: { backgroundColor: pressed },
    disabled: { backgroundColor: disabled },
  };
}

/**
 * The border of 1 and the padding of 11 put the title 12 from the edge. The ink colours the border
 * as well as the title.
 */
function outlined(ink: string, pressedFill: string, disabledInk: string): ButtonLook {
  return {
    normal: { borderWidth: 1, borderColor: ink, paddingHorizontal: 11 },
    pressed: { backgroundColor: pressedFill },
    disabled: { borderColor: disabledInk },
    ink,
    disabledInk,
  };
}
