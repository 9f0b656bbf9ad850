import { FIGURE_ROOM } from '@/platform/figureRoom';
import { createThemedStyles } from '../theme';

/** What a wide price leaves free on either side. With the padding it holds the arrow. */
export const ARROW_ROOM = 2.5;

/** A mark may go while the button is pressed. A browser drops the click of a mouse that began on it. */
const UNTOUCHABLE = { pointerEvents: 'none' } as const;

export const useOddsButtonStyles = createThemedStyles(
  ({ colors, spacing, radius, fontFamily, fontSizes, letterScale }) => ({
    box: {
      ...FIGURE_ROOM,
      height: 40,
      alignItems: 'center',
      justifyContent: 'center',
      paddingHorizontal: spacing.xs,
      borderWidth: 1,
      borderRadius: radius.sm,
      borderColor: colors.divider2,
      backgroundColor: colors.dark,
    },
    boxWithText: { paddingHorizontal: spacing.sm },
    boxActive: { borderColor: colors.creamBrulee, backgroundColor: colors.brandYellow },
    boxBlocked: { opacity: 0.4 },
    edge: {
      position: 'absolute',
      inset: -1,
      borderWidth: 1,
      borderRadius: radius.sm,
      borderColor: 'transparent',
      ...UNTOUCHABLE,
    },
    INCREASE: { borderTopColor: colors.status.confirmation2 },
    DECREASE: { borderBottomColor: colors.status.dangerous2 },
    additionalText: {
      maxWidth: '100%',
      fontFamily: fontFamily.primary,
      fontSize: fontSizes.sm,
      fontWeight: '400',
      lineHeight: 12 * letterScale,
      color: colors.dark100,
    },
    content: { maxWidth: '100%' },
    price: {
      fontFamily: fontFamily.primary,
      fontSize: fontSizes.md,
      fontWeight: '500',
      // Digits of one width keep the price from twitching when it changes.
      fontVariant: ['tabular-nums'],
      lineHeight: 16 * letterScale,
      textAlign: 'center',
      color: colors.brandYellow,
    },
    textActive: { color: colors.dark800 },
    priceBlocked: { color: colors.divider2 },
    priceWide: { marginHorizontal: ARROW_ROOM },
    // Positioned absolutely, so that the price does not move when the arrow comes and goes. In the
    // narrow buttons of the live list the arrow has just enough room.
    arrow: {
      position: 'absolute',
      top: '50%',
      left: '100%',
      marginTop: -4,
      marginLeft: -1,
      ...UNTOUCHABLE,
    },
    arrowOfWide: { marginLeft: -1 - ARROW_ROOM },
  }),
);
