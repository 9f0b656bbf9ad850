/*
 * Draws one card for the selections of a single event that are combined into a bet builder. The
 * outer memoised component only makes the remove action and the swipeable row, and the face inside
 * it subscribes to the store by event id. The first selection stands for the whole card and
 * supplies its date, event name and price, while each slot becomes a row with a remove button of
 * its own. A press in a row therefore takes out one leg by its refId, and the strip at the card's
 * edge or a swipe takes out the whole event.
 */
import { memo } from 'react';
import { useRazoruzuTranslation } from '@/app/i18n';
import {
  betSlipFirstSelectionByEventIdSelector,
  betSlipIsBuilderLockedSelector,
  type BetSlipSelection,
  slotsOf,
  useBetSlipStore,
} from '@/betslip/model';
import { Box, Text } from '@/kit/ui';
import { Delete } from '@/ui/icons';
import { IconButton } from '@/ui/primitives';
import { Colors } from '@/ui/theme';
import { BetSlipItemOdds } from './BetSlipItemOdds';
import { CardFrame, CardRow } from './CardFrame';
import { BetSlipItemDate, BetSlipItemInfo, Placeholder } from './EventLines';
import { pickInSentence, useSelectionNames } from './useSelectionNames';

export const BuilderCard = memo(function BuilderCard({ eventId }: { eventId: string }) {
  // Goes through getState(), so the action is looked up at the press and the row subscribes to
  // nothing.
  const remove = () => useBetSlipStore.getState().removeSelectionsByEventId(eventId);
  return (
    <CardRow onRemove={remove}>
      <BuilderFace eventId={eventId} onRemove={remove} />
    </CardRow>
  );
});

function BuilderFace({ eventId, onRemove }: { eventId: string; onRemove: () => void }) {
  const { t } = useRazoruzuTranslation();
  // The entries are taken outside the selector. A selector that built this array itself would
  // return a new one at each call, which never equals the last. A slot may hold null, so the refId
  // has to come from the key and not from the leg.
  const legs = Object.entries(useBetSlipStore((slip) => slotsOf(slip, eventId)));
  // The price passed on below is this record's totalPrice, where a single selection's card shows
  // price. Without a record the spoken name is the bet builder label alone; with the event "Iskra
  // - Grom" the label follows the event name in brackets.
  const first = useBetSlipStore(betSlipFirstSelectionByEventIdSelector(eventId));
  const isLocked = useBetSlipStore(betSlipIsBuilderLockedSelector(eventId));

  return (
    <CardFrame
      selection={first}
      isLocked={isLocked}
      onRemove={onRemove}
      testID={`betSlip.builder.${eventId}`}
      removeTestID={`betslipBuilderCloseButton.${eventId}`}
    >
      <Box className="gap-1" testID="betSlipItemData.builder">
        <Box className="min-h-5 flex-row items-start justify-between gap-2">
          <BetSlipItemDate selection={first} testID={`betslipBuilderDateTime.${eventId}`} />
          <BetSlipItemOdds
            id={eventId}
            name={pickInSentence(first?.eventName, t('sb_sports:betBuilder'))}
            price={first?.totalPrice}
          />
        </Box>
        <BetSlipItemInfo selection={first} testID={`betslipBuilderCompetitionName.${eventId}`} />
        <Box className="mt-1 gap-2">
          {legs.map(([refId, leg], index) => (
            <Leg key={refId} refId={refId} leg={leg} isLast={index === legs.length - 1} />
          ))}
        </Box>
      </Box>
    </CardFrame>
  );
}

interface LegProps {
  refId: string;
  /**
   * Null while the slot has no record. The row is still drawn, with a placeholder for the names,
   * and can still be removed because removal needs just the refId.
   */
  leg: BetSlipSelection | null;
  /**
   * With three legs this is true for index 2 alone. A single leg is the last one too, so it gets a
   * dot and no line.
   */
  isLast: boolean;
}

function Leg({ refId, leg, isLast }: LegProps) {
  const { t } = useRazoruzuTranslation();
  const namesOf = useSelectionNames();
  const names = leg && namesOf(leg);
  return (
    <Box className="min-h-9 flex-row gap-2" testID={`betSlip.partial.${refId}`}>
      <IconButton
        icon={Delete}
        width={16}
        color={Colors.gray1}
        hitSlop={0}
        aria-label={t('sb_betSlip:remove', { name: names?.selectionName ?? '' })}
        className="-ml-2 w-8 items-center pt-0.5"
        onPress={() => useBetSlipStore.getState().removeSelection(refId)}
        testID={`betslipCloseButton.${refId}`}
      />
      <BetSlipItemBuilderTimeline isLast={isLast} />
      {names?.marketName ? (
        <Box className="max-w-[245px] flex-1" testID={`betslipMarketAndWinner.${refId}`}>
          <Text
            className="text-md leading-4.5 text-muted-foreground"
            testID={`betslipMarket.${refId}`}
          >
            {names.marketName}
          </Text>
          <Text
            className="text-md leading-4.5 font-semibold"
            testID={`betslipWinnerValue.${refId}`}
          >
            {names.selectionName}
          </Text>
        </Box>
      ) : (
        <Placeholder height={12} width={100} />
      )}
    </Box>
  );
}

/**
 * The line's negative margin of 3.5 units is the gap of 2 between the legs in BuilderFace plus the
 * 1.5 of padding above the next dot. Change one of these and the line stops short of the dot or
 * runs past it.
 */
function BetSlipItemBuilderTimeline({ isLast }: { isLast: boolean }) {
  return (
    <Box className="-ml-1 items-center pt-1.5">
      <Box className="size-[7px] rounded-full border-2 border-primary bg-background" />
      {/* Reaches over the gap between two legs, down to the next dot. */}
      {!isLast && <Box className="-mb-3.5 w-px flex-1 bg-primary" testID="betSlipTimeline" />}
    </Box>
  );
}
