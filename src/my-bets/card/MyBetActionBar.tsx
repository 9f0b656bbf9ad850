/*
 * Lays out the place time and the validation number on the left and, if the surrounding list asks
 * for them, the repeat and share buttons on the right. The bar itself reads only that one option.
 * The number reads its value from the bet in context and copies it when pressed.
 */
import { Text, View } from 'react-native';
import { useRazoruzuTranslation } from '@/app/i18n';
import { TouchableView } from '@/kit/ui';
import { Clipboard } from '@/platform/clipboard';
import { Copy } from '@/ui/icons';
import { createThemedStyles } from '@/ui/theme';
import { useBet } from '../model/MyBetItemProps';
import { useMyBetsProps } from '../model/MyBetsProps';
import { RepeatMyBetButton } from '../repeat/RepeatMyBetButton';
import { ShareMyBetButton } from '../share/ShareMyBetButton';
import { MyBetPlaceTime } from './MyBetPlaceTime';
import { useCardText } from './useCardText';

/** The top line of a card: when and under which number the bet was placed, and what to do with it. */
export function MyBetActionBar() {
  const styles = useStyles();
  // The option belongs to the whole list, not to one bet, so it comes from the props of the list.
  const { showBarActionButtons } = useMyBetsProps();

  return (
    <View style={styles.bar}>
      <View style={styles.receipt}>
        <MyBetPlaceTime />
        <MyBetValidationNumber />
      </View>
      {showBarActionButtons && (
        <View style={styles.row}>
          <RepeatMyBetButton />
          <ShareMyBetButton />
        </View>
      )}
    </View>
  );
}

/**
 * A press here copies the number and does not reach the card, which would open the details.
 */
function MyBetValidationNumber() {
  const { t } = useRazoruzuTranslation();
  const styles = useStyles();
  const text = useCardText();
  const number = useBet((slip) => slip.validationNumber);
  // A missing or empty number leaves out the icon as well, so there is never a button that copies
  // nothing. The hooks above must stay before this return.
  if (!number) return null;

  return (
    <TouchableView
      aria-label={t('sb_myBets:copyNumber', { number })}
      onPress={() => void Clipboard.writeText(number)}
      style={[styles.row, styles.number]}
      testID={`validationNumber-${number}`}
    >
      <Copy width={16} height={16} />
      <Text numberOfLines={1} style={[text.muted, styles.digits]}>
        {number}
      </Text>
    </TouchableView>
  );
}

/**
 * The receipt takes all free width and pushes the buttons to the end. The number may grow to that
 * width and no further; its digits shrink and are cut to one line, so the icon keeps its place.
 */
const useStyles = createThemedStyles(({ spacing }) => ({
  bar: { flexDirection: 'row', alignItems: 'center', gap: spacing.lg },
  receipt: { flex: 1, alignItems: 'flex-start' },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
  number: { maxWidth: '100%', minHeight: 24 },
  digits: { flexShrink: 1 },
}));
