import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { getCurrencyFormat } from '@/app/format';
import { useLanguage, useRazoruzuTranslation } from '@/app/i18n';
import { betSlipLinkedSelectionByEventIdSelector, useBetSlipStore } from '@/betslip/model';
import { cn } from '@/kit/styles';
import { Box, Text } from '@/kit/ui';
import { announce } from '@/platform/announce';
import { FormattedOdds } from '@/ui/amount';
import { ChangeOddsArrow, useOddsMark } from '@/ui/odds-button';
import { Struck } from '../marks';
import { Placeholder } from './EventLines';

const INKS = { INCREASE: 'text-success', DECREASE: 'text-destructive-text' };

interface Props {
  id: string;
  /** What has these odds, for a screen reader. */
  name: string;
  price: number | undefined;
  /** Stands before the price. */
  children?: ReactNode;
}

export function BetSlipItemOdds({ id, name, price, children }: Props) {
  const direction = useDirection(price);
  useSpokenChange(name, price);
  if (price === undefined) return <Placeholder height={15} width={35} />;
  if (price === 0) return null;

  return (
    <Box className="flex-row items-center gap-1.5" testID={`oddsBetslip.${id}`}>
      {children}
      <ChangeOddsArrow changeOddsType={direction} />
      <Text
        className={cn(
          'text-[calc(15px*var(--letter-scale))] leading-5 font-bold text-primary',
          direction && INKS[direction],
        )}
        testID={`betSlipOdds.${id}`}
      >
        <FormattedOdds value={price} />
      </Text>
    </Box>
  );
}

/** A price that comes back after a gap is compared with the last one that the customer saw. */
function useDirection(price: number | undefined) {
  const [lastSeen, setLastSeen] = useState(price);
  if (price && price !== lastSeen) setLastSeen(price);
  const { changeOddsType, clearMark } = useOddsMark({
    odds: price || lastSeen,
    isLocked: false,
    isChangeOddsType: true,
  });
  useEffect(() => {
    if (!price) clearMark();
  }, [price, clearMark]);
  return changeOddsType;
}

/** Colour and arrow say nothing to a screen reader. The lists stay silent: too much moves there. */
function useSpokenChange(name: string, price: number | undefined) {
  const { t } = useRazoruzuTranslation();
  const language = useLanguage();
  const lastSpoken = useRef(price);

  const speak = useEffectEvent((before: number, now: number) => {
    const [from, to] = [before, now].map((odds) => getCurrencyFormat(odds, { language }));
    announce(t('sb_betSlip:oddsChanged', { name, from, to }));
  });

  useEffect(() => {
    if (!price) return;
    if (lastSpoken.current && lastSpoken.current !== price) speak(lastSpoken.current, price);
    lastSpoken.current = price;
  }, [price]);
}

/** The badge, and the regular price that the customer does better than. */
export function BetSlipItemMarginZero({ refId, eventId }: { refId: string; eventId: string }) {
  const { t } = useRazoruzuTranslation();
  const regularPrice = useBetSlipStore(betSlipLinkedSelectionByEventIdSelector(eventId))?.price;

  return (
    <>
      <Box className="flex-row items-center gap-1" testID={`betSlipMarginZeroBadge.${refId}`}>
        <Text className="text-sm uppercase" testID={`betSlipMarginZeroBadgeText.${refId}`}>
          {t('sb_betSlip:margin')}
        </Text>
        <Text
          className="text-md font-bold text-primary"
          testID={`betSlipMarginZeroBadgePercentage.${refId}`}
        >
          {t('sb_betSlip:marginZero')}
        </Text>
      </Box>
      {regularPrice ? (
        <Struck className="font-medium" testID={`betSlipMarginZeroLinkedOdds.${refId}`}>
          <FormattedOdds value={regularPrice} />
        </Struck>
      ) : null}
    </>
  );
}
