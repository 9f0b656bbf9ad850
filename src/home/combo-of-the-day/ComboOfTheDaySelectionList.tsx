/*
 * Shows the legs of one combo as steps, with names and start time beside a price. The list takes
 * the legs from the store with their odds blanked, and each price cell then finds its own odds by
 * combo id and leg index. A moving price so concerns its own cell and not the whole list.
 */
import { formatOdds } from '@/app/format';
import { Box } from '@/kit/ui';
import { useNamesInLanguage } from '@/offer/market-types';
import type { COTDEvent } from '@/offer/messages';
import { replaceVsWithDash } from '@/offer/names';
import { CardText } from '../sections/CardText';
import { useStartText } from '../sections/readyBets';
import { SelectionStepperList } from '../sections/SelectionStepperList';
import { useComboOfTheDayStore, useComboOfTheDayStoreWithEq } from './feed';

const DETAIL = 'text-md leading-3.5 text-base-100';

/**
 * An id that the store does not hold gives no legs, and so a list without steps. The legs are
 * copied into new objects on each run of the selector, which is why it uses the comparing hook: by
 * reference, every result would look like a change.
 */
export function ComboOfTheDaySelectionList({ cotdId }: { cotdId: string }) {
  // Without the prices: each of them renders by itself.
  const legs = useComboOfTheDayStoreWithEq((state) =>
    (state.items.get(cotdId)?.items ?? []).map((leg) => ({ ...leg, odds: undefined })),
  );

  return (
    <Box testID="cotd-selection-container" className="shrink grow overflow-hidden">
      <SelectionStepperList
        testID="cotd-selection-list"
        steps={legs.map((leg, index) => ({
          texts: <LegTexts leg={leg} />,
          rightComponent: <LegOdds cotdId={cotdId} index={index} eventId={leg.eventId} />,
        }))}
      />
    </Box>
  );
}

/**
 * The type leaves the odds out, so reading a price here fails to compile instead of showing the
 * blanked one.
 */
function LegTexts({ leg }: { leg: Omit<COTDEvent, 'odds'> }) {
  const getStartText = useStartText();
  const { marketName, selectionName } = useNamesInLanguage()(leg);
  const { eventId } = leg;
  return (
    <>
      <CardText testID={`cotd-selection-${eventId}`} className="leading-4.5 font-medium">
        {selectionName}
      </CardText>
      <Box testID={`details-${eventId}`}>
        <CardText testID={`market-name-${eventId}`} className={DETAIL}>
          {marketName}
        </CardText>
        <CardText testID={`event-name-${eventId}`} className={DETAIL}>
          {replaceVsWithDash(leg.eventName)}
        </CardText>
        <CardText testID={`date-time-${eventId}`} className={DETAIL}>
          {getStartText(leg.startTime)}
        </CardText>
      </Box>
    </>
  );
}

function LegOdds({ cotdId, index, eventId }: { cotdId: string; index: number; eventId: string }) {
  // The index fits because the steps keep the order of the same `items` array. Should the combo or
  // the leg be gone, the result is undefined and the cell formats 0.
  const odds = useComboOfTheDayStore((state) => state.items.get(cotdId)?.items[index]?.odds);
  return (
    <CardText
      testID={`partial-odds-${eventId}`}
      className="leading-4.5 font-medium text-primary tabular-nums"
    >
      {formatOdds(odds ?? 0)}
    </CardText>
  );
}
