/*
 * Shows a message in the colour of its type, with a badge before it if asked for. The message is
 * translated first, and when that leaves no text nothing is drawn, so a caller can pass on a
 * missing error as it is.
 */
import { Text, View, type StyleProp, type TextStyle } from 'react-native';
import { Box } from '@/kit/ui';
import { Circle, CircleCross, CircleTick } from '@/ui/icons';
import { createThemedStyles, useTheme, type Theme } from '@/ui/theme';
import { subTestId } from '../subTestId';
import type { MessageType } from './messageType';
import { useValidationTranslation } from './useValidationTranslation';

export type FormHelperTextProps = {
  /** A translation key, with any values behind bars. */
  message?: string;
  type?: MessageType;
  withBadge?: boolean;
  /** What the badge says, for a screen reader. */
  badgeLabel?: string;
  style?: StyleProp<TextStyle>;
  testID?: string;
};

/**
 * Not yet scaled: the text multiplies it by the letter scale, and `ErrorSlot` by the box scale for
 * the line that it keeps free.
 */
export const MESSAGE_LINE_HEIGHT = 20;

/**
 * These are functions because the theme is known only while rendering. The `Record` type makes the
 * compiler ask for a colour when a message type is added.
 */
const COLORS: Record<MessageType, (colors: Theme['colors']) => string> = {
  error: (colors) => colors.status.dangerousText,
  success: (colors) => colors.status.confirmation2,
  info: (colors) => colors.dark100,
};

const BADGES = { error: CircleCross, success: CircleTick, info: Circle };

export function FormHelperText({
  message,
  type = 'error',
  withBadge,
  badgeLabel,
  style,
  testID,
}: FormHelperTextProps) {
  const text = useValidationTranslation(message);
  const styles = useStyles();
  const color = COLORS[type](useTheme().theme.colors);
  // This has to stay below the hooks. The text comes and goes between renders, and an earlier
  // return would change how many hooks are called.
  if (!text) return null;
  const Badge = BADGES[type];

  // A ticked rule changes with every keystroke; announcing each change would drown the typing.
  const isAlert = type === 'error' && !withBadge;
  // `accessible` joins the badge and the text into one stop for a screen reader. Only a plain
  // error is an alert; success, info and badged messages stay quiet.
  return (
    <Box
      accessible
      role={isAlert ? 'alert' : undefined}
      aria-live={isAlert ? 'polite' : undefined}
      style={styles.row}
      testID={subTestId(testID, type)}
    >
      {withBadge && (
        <View
          // Android would take it apart, and its name would be lost.
          collapsable={false}
          role={badgeLabel ? 'img' : undefined}
          aria-label={badgeLabel}
          style={styles.badge}
        >
          <Badge width={12} height={12} color={color} />
        </View>
      )}
      <Text style={[styles.text, { color }, style]}>{text}</Text>
    </Box>
  );
}

const useStyles = createThemedStyles((theme) => ({
  row: { flexDirection: 'row', gap: theme.spacing.xs },
  badge: { marginTop: 4 },
  text: {
    ...theme.fonts.bodyMedium,
    flexShrink: 1,
    lineHeight: MESSAGE_LINE_HEIGHT * theme.letterScale,
    letterSpacing: 0.25,
  },
}));
