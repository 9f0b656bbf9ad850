/*
 * Puts a bet's card together from its pieces: action bar, summary, legs, cashout and the chat
 * button. The context names the bet and the variant, and the props of the list decide on the
 * optional pieces. The pieces get no bet data from here, so a change of the bet reaches each of
 * them through its own selector.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { FEATURES, isFeatureActiveSelector, useFeaturesStore } from '@/app/flags';
import { useRazoruzuTranslation } from '@/app/i18n';
import { Button } from '@/kit/ui';
import { createThemedStyles } from '@/ui/theme';
import { CashoutSection } from '../cash-out/CashoutSection';
import { useBet, useMyBetItemProps } from '../model/MyBetItemProps';
import { useMyBetsProps } from '../model/MyBetsProps';
import { getChatType } from '../model/status';
import { CardSurface } from './CardSurface';
import { MyBetSelectionItemsList } from './legs/MyBetSelectionItemsList';
import { MyBetActionBar } from './MyBetActionBar';
import { MyBetItemSummary, MyBetItemSummaryBox } from './summary/MyBetItemSummary';
import { listsItsLegs } from './summary/rules';

interface Props {
  /**
   * Without it the surface is a plain box, as in the details.
   */
  onPress?: () => void;
  /**
   * Applied last, so it wins over the card's own styles and background.
   */
  style?: StyleProp<ViewStyle>;
}

/** The card of the bet that the context names. Each piece reads its own values. */
export function MyBetItemContent({ onPress, style }: Props) {
  const styles = useStyles();
  const { myBetId, variant, themeColors } = useMyBetItemProps();
  const { showCashoutSection, onAddToChatButtonPress } = useMyBetsProps();
  // Keep the hook on the left of the "or": on the right it would be skipped for the details, and
  // the order of hooks would depend on the variant. With legs shown the summary stands without its
  // box; otherwise the boxed one takes its place.
  const showsLegs = useBet(listsItsLegs) || variant === 'details';

  return (
    <CardSurface
      // Not a button: it holds buttons.
      role="article"
      onPress={onPress}
      style={[styles.card, { backgroundColor: themeColors.dark600 }, style]}
      testID={`myBetItem-${myBetId}`}
    >
      <MyBetActionBar />
      {showsLegs ? <MyBetItemSummary /> : <MyBetItemSummaryBox />}
      {showsLegs && <MyBetSelectionItemsList />}
      {showCashoutSection && <CashoutSection />}
      {onAddToChatButtonPress && (
        <AddToChatButton onPress={() => onAddToChatButtonPress(myBetId)} />
      )}
    </CardSurface>
  );
}

/**
 * Mounted only where the list gives a handler, so other lists do not subscribe to the flag. The
 * button also needs the flag to be on and the bet to have a chat type, which a system bet lacks.
 */
function AddToChatButton({ onPress }: { onPress: () => void }) {
  const { t } = useRazoruzuTranslation();
  const mayPost = useFeaturesStore(
    isFeatureActiveSelector(FEATURES.WATCHERS_POST_MESSAGES_ENABLED),
  );
  const chatType = useBet(getChatType);
  if (!mayPost || !chatType) return null;

  return (
    <Button size="small" onPress={onPress} testID="addtoChat">
      {t('sb_myBets:addCouponToChat')}
    </Button>
  );
}

const useStyles = createThemedStyles(({ radius, spacing }) => ({
  card: { width: '100%', gap: spacing.sm, padding: spacing.sm, borderRadius: radius.sm },
}));
