/*
 * Draws a number as plain text with a blinking bar after it, standing in for the caret that
 * `NumberBox` hides. The caller says when the bar may show. The blinking lives in a child that is
 * mounted only for that time, so no timer runs while the bar is off.
 */
import { View } from 'react-native';
import { FittingText } from '@/kit/ui';
import { createThemedStyles } from '@/ui/theme';
import { useBlink } from './useBlink';

/**
 * `line` is a base height: the text scales it with the letters, the bar with the box.
 */
export const NUMBER_FONTS = {
  normal: { size: 'md', weight: '500', line: 16 },
  big: { size: 'xl', weight: '600', line: 20 },
} as const;

export type NumberSize = keyof typeof NUMBER_FONTS;

type Props = {
  text: string;
  cursorVisible: boolean;
  size: NumberSize;
  align: 'flex-start' | 'center' | 'flex-end';
};

export function TextWithCursor({ text, cursorVisible, size, align }: Props) {
  const styles = useStyles(size);

  return (
    <View style={[styles.row, { justifyContent: align }]}>
      <FittingText style={styles.text}>{text}</FittingText>
      {/* Each keystroke starts the blinking anew, so the cursor is steady while one types. */}
      <View style={styles.cursorPlace}>{cursorVisible && <Cursor key={text} size={size} />}</View>
    </View>
  );
}

function Cursor({ size }: { size: NumberSize }) {
  const styles = useStyles(size);
  return useBlink() ? <View style={styles.cursor} testID="number-cursor" /> : null;
}

const useStyles = createThemedStyles((theme, size: NumberSize) => {
  const font = NUMBER_FONTS[size];
  // The bar's place stays 2 wide while the bar is off, so the text does not shift at a blink. Its
  // padding of 1 leaves 1 for the bar itself.
  return {
    row: { flexGrow: 1, flexShrink: 1, flexDirection: 'row', alignItems: 'center' },
    text: {
      ...theme.fonts.default,
      flexShrink: 1,
      fontSize: theme.fontSizes[font.size],
      fontWeight: font.weight,
      lineHeight: font.line * theme.letterScale,
    },
    cursorPlace: { width: 2, height: font.line * theme.boxScale, paddingLeft: 1 },
    cursor: { flex: 1, backgroundColor: theme.colors.white },
  };
});
