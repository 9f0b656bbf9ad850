/*
 * Draws the card of one selection, found in the store by its refId. The memoised outer component
 * supplies the row and the remove action; the face inside it reads the record, its lock, the
 * margin mark of its event and whether the slip is a system. The record feeds the frame, the date,
 * the odds and the names, which show placeholders until it exists. In a system the card also gets
 * a checkbox that makes the selection a banker.
 */
import { memo } from 'react';
import { useRazoruzuTranslation } from '@/app/i18n';
import {
  betSlipIsEnhancedMarginZeroSelector,
  betSlipIsSelectionLockedSelector,
  betSlipIsSystemSelector,
  betSlipSelectionSelector,
  useBetSlipStore,
} from '@/betslip/model';
import { cn } from '@/kit/styles';
import { Box, getHitSlop, Text, TouchableView } from '@/kit/ui';
import { decodeRefId } from '@/vocabulary';
import { BetSlipItemMarginZero, BetSlipItemOdds } from './BetSlipItemOdds';
import { CardFrame, CardRow } from './CardFrame';
import { BetSlipItemDate, BetSlipItemInfo, Placeholder } from './EventLines';
import { pickInSentence, useSelectionNames } from './useSelectionNames';

/**
 * The same 32 as the size-8 of the banker box below, so the two change together. Made once, as it
 * depends on no card.
 */
const BANKER_REACH = getHitSlop({ width: 32, height: 32 });

export const SelectionCard = memo(function SelectionCard({ refId }: { refId: string }) {
  const remove = () => useBetSlipStore.getState().removeSelection(refId);
  return (
    <CardRow onRemove={remove}>
      <SelectionFace refId={refId} onRemove={remove} />
    </CardRow>
  );
});

/** A record keeps its identity until the server changes it, so a new price renders one card. */
function SelectionFace({ refId, onRemove }: { refId: string; onRemove: () => void }) {
  // The margin mark is kept by event and the lock by selection, so the event id is taken out of
  // the refId and need not be passed in.
  const { eventId } = decodeRefId(refId);
  // Turns a null from the selector into undefined, the one form of absence that CardFrame and the
  // event lines accept.
  const selection = useBetSlipStore(betSlipSelectionSelector(refId)) ?? undefined;
  const isMarginZero = useBetSlipStore(betSlipIsEnhancedMarginZeroSelector(eventId));
  const isLocked = useBetSlipStore(betSlipIsSelectionLockedSelector(refId));
  // Bankers are offered in a system alone, so the checkbox comes and goes with this value.
  const isSystem = useBetSlipStore(betSlipIsSystemSelector);
  const namesOf = useSelectionNames();
  // Undefined until the record is there. Once it is, the event "Iskra - Grom" and the pick "Iskra"
  // are passed to the odds as "Iskra - Grom (Iskra)".
  const names = selection && namesOf(selection);

  return (
    <CardFrame
      selection={selection}
      isLocked={isLocked}
      isMarginZero={isMarginZero}
      onRemove={onRemove}
      testID={`betSlip.selection.${refId}`}
      removeTestID={`betslipCloseButton.${refId}`}
    >
      <Box
        className="min-h-5 flex-row items-start justify-between gap-2"
        testID="betSlipItemData.selection"
      >
        <BetSlipItemDate selection={selection} testID={`betslipDateTime.${refId}`} />
        <BetSlipItemOdds
          id={refId}
          name={pickInSentence(selection?.eventName, names?.selectionName)}
          price={selection?.price}
        >
          {isMarginZero && <BetSlipItemMarginZero refId={refId} eventId={eventId} />}
        </BetSlipItemOdds>
      </Box>
      <Box className="flex-row items-end gap-2">
        <Box className="flex-1 gap-0.5">
          <BetSlipItemInfo selection={selection} testID={`betslipCompetitionName.${refId}`} />
          <Names refId={refId} market={names?.marketName} pick={names?.selectionName} />
        </Box>
        {isSystem && <BetSlipItemBanker refId={refId} isBanker={selection?.banker ?? false} />}
      </Box>
    </CardFrame>
  );
}

/**
 * The market decides what is shown: without it there is a placeholder, even if a pick was given.
 * The two texts are nested in a third, so that a long market and its pick wrap as one paragraph.
 */
function Names({ refId, market, pick }: { refId: string; market?: string; pick?: string }) {
  return (
    <Box className="min-h-4.5 max-w-[245px] flex-row">
      {market ? (
        <Text className="shrink text-md leading-4.5" testID={`betslipMarketAndWinner.${refId}`}>
          <Text className="text-md text-muted-foreground" testID={`betslipMarket.${refId}`}>
            {`${market}: `}
          </Text>
          <Text className="text-md font-semibold" testID={`betslipWinnerValue.${refId}`}>
            {pick}
          </Text>
        </Text>
      ) : (
        <Placeholder height={12} width={100} />
      )}
    </Box>
  );
}

/**
 * isBanker is the value as last drawn, which toggle compares with the value in the store at the
 * time of the tap.
 */
function BetSlipItemBanker({ refId, isBanker }: { refId: string; isBanker: boolean }) {
  const { t } = useRazoruzuTranslation();

  function toggle() {
    // Say the box was drawn with false. The first tap finds false in the store and toggles; if the
    // store then holds true before this box is drawn again, a second tap compares true with false
    // and does nothing. Without a record the box is drawn as false but the store gives undefined,
    // so a tap has no effect.
    const slip = useBetSlipStore.getState();
    // A second tap, because nothing has moved yet, does not take the first one back.
    if (betSlipSelectionSelector(refId)(slip)?.banker === isBanker)
      slip.toggleSelectionBanker(refId);
  }

  return (
    <TouchableView
      role="checkbox"
      aria-checked={isBanker}
      aria-label={t('sb_betSlip:bankerName')}
      hitSlop={BANKER_REACH}
      className={cn(
        'size-8 items-center justify-center rounded-sm',
        isBanker ? 'bg-primary' : 'border border-border bg-background',
      )}
      onPress={toggle}
      testID="bankerButton"
    >
      <Text className={cn('font-bold', isBanker && 'text-primary-foreground')}>
        {t('sb_betSlip:banker')}
      </Text>
    </TouchableView>
  );
}
