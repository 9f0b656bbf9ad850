/*
 * Themed styles shared by the competitors' lines and the single name. The two name styles differ
 * only in the size given to `rowText`, and `flexShrink` lets a long name give way to its red
 * cards.
 */
import { createThemedStyles } from '@/ui/theme';
import { LINE_HEIGHT, rowText } from '../rowText';

export const useNameStyles = createThemedStyles((theme) => ({
  names: { flexGrow: 1, flexShrink: 1, justifyContent: 'center' },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: {
    ...rowText(theme, 'md', '500'),
    flexShrink: 1,
    lineHeight: LINE_HEIGHT * theme.letterScale,
  },
  popularName: {
    ...rowText(theme, 'lg', '500'),
    flexShrink: 1,
    lineHeight: LINE_HEIGHT * theme.letterScale,
  },
  redCards: { flexDirection: 'row', gap: 2 },
  redCard: { width: 8, height: 12, borderRadius: 1, backgroundColor: theme.colors.red600 },
}));
