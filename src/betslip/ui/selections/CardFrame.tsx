import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useRazoruzuTranslation } from '@/app/i18n';
import type { BetSlipSelection } from '@/betslip/model';
import { AnimatedBox, useFadeIn } from '@/kit/motion';
import { isMobile } from '@/kit/runMode';
import { Box } from '@/kit/ui';
import { Close, LockBetIcon } from '@/ui/icons';
import { IconButton } from '@/ui/primitives';
import { SwipeAway } from '@/ui/swipe';
import { Colors, themes } from '@/ui/theme';
import { useScrollToEndOnMount } from './BetSlipListProvider';

interface Props {
  /** Absent until the server has priced the card. */
  selection: BetSlipSelection | undefined;
  isLocked: boolean;
  isMarginZero?: boolean;
  onRemove: () => void;
  testID: string;
  removeTestID: string;
  children: ReactNode;
}

/**
 * The row around a card, which a swipe removes. It subscribes to no store, so a new price does not
 * render the swipe gesture again.
 */
export function CardRow({ onRemove, children }: Pick<Props, 'onRemove' | 'children'>) {
  useScrollToEndOnMount();
  return (
    // Otherwise a browser lays out and paints all thirty cards for each new price.
    <Box className="web:[contain:content]">
      {isMobile ? <SwipeAway onSwipe={onRemove}>{children}</SwipeAway> : children}
    </Box>
  );
}

/** What a selection and a bet builder share: the ground, the lock and the remove strip. */
export function CardFrame(props: Props) {
  const { selection, isLocked, isMarginZero, onRemove, children } = props;
  const { t } = useRazoruzuTranslation();
  // A card has the colours of its own kind, whatever the theme around it.
  const { colors } = selection?.fantasy ? themes.fantasy : themes.dark;
  const ground = isMarginZero ? colors.dark900 : colors.dark600;

  return (
    <Box
      className="min-h-10 flex-row overflow-hidden rounded-sm border"
      style={{ borderColor: colors.divider1, backgroundColor: selection && ground }}
      testID={props.testID}
    >
      <Box className="flex-1">
        <Box className="gap-1 px-3 py-2">{children}</Box>
        {isLocked && <BetSlipItemLocked />}
      </Box>
      <IconButton
        icon={Close}
        width={12}
        color={Colors.gray1}
        hitSlop={0}
        aria-label={t('sb_betSlip:remove', { name: selection?.eventName ?? '' })}
        className="w-8 items-center justify-center"
        style={{ backgroundColor: selection && colors.dark800 }}
        onPress={onRemove}
        testID={props.removeTestID}
      />
    </Box>
  );
}

function BetSlipItemLocked() {
  const { t } = useRazoruzuTranslation();
  const fadeIn = useFadeIn();
  return (
    <AnimatedBox style={[styles.lock, fadeIn]} testID="betSlipItemLocked">
      <Box accessible role="img" aria-label={t('sb_base:oddsButton.locked')}>
        <LockBetIcon width={32} />
      </Box>
    </AnimatedBox>
  );
}

const styles = StyleSheet.create({
  lock: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.7)',
    pointerEvents: 'none',
  },
});
