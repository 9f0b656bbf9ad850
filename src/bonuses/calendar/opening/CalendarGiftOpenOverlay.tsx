/*
 * Covers the screen while the gift box opens, and shows the reward for part of that time. Mounting
 * starts everything: the page cover, the animation and the two timers that show and hide the
 * reward. The timers run the same when motion is reduced, though the animation then stands still.
 * The overlay never closes itself: useCalendarGiftCardBigOpen clears its reward after 5000 ms, and
 * that is the sign to stop rendering it.
 */
import { useEffect, useState } from 'react';
import { Modal } from 'react-native';
import { CURRENCY, getCurrencyFormat } from '@/app/format';
import { useRazoruzuTranslation } from '@/app/i18n';
import { useShouldReduceMotion } from '@/kit/motion';
import { cn } from '@/kit/styles';
import { Box, Text } from '@/kit/ui';
import { coverPage } from '@/platform/pageCover';
import { AnimationPlayer } from '@/ui/animation';
import { UnseenModalTitle } from '@/ui/modal';
import openingGift from '../../../../assets/animations/prezent-pudelko-5s.json';
import { OfferKind } from '../OfferKind';
import type { OpenedReward } from './useCalendarGiftCardBigOpen';

/** Once the lid is off, and before the confetti have fallen. */
const CALENDAR_REWARD_SHOW_DELAY_MS = 1700;
/**
 * Counted from the moment the reward appears: it shows from 1700 to 3200 ms, which leaves 1800 of
 * the overlay's 5000 ms without it.
 */
const CALENDAR_REWARD_VISIBLE_DURATION_MS = 1500;

/**
 * Android's back button calls onRequestClose, and doing nothing there keeps the box open until its
 * time is up.
 */
const keepOpen = () => undefined;

/** The gift box opens over the whole screen. Whoever renders it takes it away again. */
export function CalendarGiftOpenOverlay(reward: OpenedReward) {
  const { t } = useRazoruzuTranslation();
  const title = t('sb_base:calendar.opening');
  // Only the reward itself waits for this. The live region around it is there from the start, so
  // that a screen reader notices the reward coming in.
  const isRewardShown = useCalendarGiftOpenRewardTimer();
  const isStill = useShouldReduceMotion();
  // A reward without an amount is one line shorter and is lifted a little less.
  const overOpenBox = reward.amount === null ? '-top-16' : '-top-17';
  useEffect(coverPage, []);

  return (
    <Modal
      aria-label={title}
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType="fade"
      onRequestClose={keepOpen}
    >
      <Box className="flex-1 items-center justify-center bg-black/90" testID="calendar-opening">
        {/* The phone's window has no name of its own. */}
        <UnseenModalTitle title={title} />
        <AnimationPlayer source={openingGift} width={240} height={240} isPlaying={!isStill} />
        <Box aria-live="polite" className="absolute inset-0 items-center justify-center">
          {isRewardShown && (
            // Without motion the lid stays on, with its bow.
            <CalendarGiftOpenReward {...reward} className={isStill ? '-top-24' : overOpenBox} />
          )}
        </Box>
      </Box>
    </Modal>
  );
}

/**
 * The empty dependency list starts the timers once per mount, so another reward needs a freshly
 * mounted overlay.
 */
function useCalendarGiftOpenRewardTimer(): boolean {
  const [isShown, setShown] = useState(false);
  useEffect(() => {
    const timers = [
      setTimeout(() => setShown(true), CALENDAR_REWARD_SHOW_DELAY_MS),
      setTimeout(
        () => setShown(false),
        CALENDAR_REWARD_SHOW_DELAY_MS + CALENDAR_REWARD_VISIBLE_DURATION_MS,
      ),
    ];
    return () => timers.forEach(clearTimeout);
  }, []);
  return isShown;
}

/**
 * Only a null amount is left out, so 0 would be shown. PLN steps in when the currency is
 * undefined, as rewardOfAction leaves it for a text it cannot read.
 */
function CalendarGiftOpenReward({
  amount,
  currency = CURRENCY.PLN,
  isBonus,
  className,
}: OpenedReward & { className: string }) {
  return (
    <Box className={cn('items-center', className)}>
      {amount !== null && (
        <Text className="text-5xl leading-9 font-black text-yellow-400 uppercase italic">
          {getCurrencyFormat(amount)} {currency}
        </Text>
      )}
      <OfferKind
        isBonus={isBonus}
        iconSize={22}
        className="text-[calc(13px*var(--letter-scale))] leading-5"
      />
    </Box>
  );
}
