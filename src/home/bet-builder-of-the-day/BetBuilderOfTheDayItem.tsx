/*
 * Draws one card of a builder: a header, at most two legs, and the button with the price. The card
 * knows its builder only by id and reads it from the store through useBuilder, so it renders
 * nothing once the builder has gone. A builder with more legs than fit also gets one handler,
 * shared by the card, the header's link and the link below the legs, which opens the full list in
 * a modal. The modal's parts get the id too and read the store for themselves.
 */
import { useEffect, useRef } from 'react';
import { useRazoruzuTranslation } from '@/app/i18n';
import { Box, Text, TouchableView } from '@/kit/ui';
import { useNamesInLanguage } from '@/offer/market-types';
import { CardText } from '../sections/CardText';
import { DetailsLink } from '../sections/DetailsLink';
import { openDetails, useStartText } from '../sections/readyBets';
import { SelectionStepperList } from '../sections/SelectionStepperList';
import { BetBuilderOfTheDayItemHeader } from './BetBuilderOfTheDayItemHeader';
import { BetBuilderOfTheDayOddsButton } from './BetBuilderOfTheDayOddsButton';
import { type Builder, getEventName, useBuilder } from './useBuilder';

/** The legs that a card lists. A builder with more has details. */
const BET_BUILDER_OF_THE_DAY_SELECTIONS_LIMIT = 2;

/**
 * All hooks run before the early return, since their order must not change when the builder goes.
 */
export function BetBuilderOfTheDayItem({ itemId }: { itemId: string }) {
  const { t } = useRazoruzuTranslation();
  const builder = useBuilder(itemId);
  const openBuilderDetails = useBetBuilderOfTheDayDetailsModal();
  if (!builder) return null;

  // With five legs this is 3: two are listed, the link counts three more, and the card can be
  // pressed. With two legs it is 0 and with one -1, and in both cases there are no details to
  // open.
  const leftOut = builder.selections.length - BET_BUILDER_OF_THE_DAY_SELECTIONS_LIMIT;
  const onDetails = leftOut > 0 ? () => openBuilderDetails(builder) : undefined;

  return (
    <TouchableView
      testID={`bbotd-item-${itemId}`}
      // For the finger only: a screen reader and the keyboard have the links.
      role="group"
      accessible={false}
      tabIndex={-1}
      onPress={onDetails}
      animateOpacity={leftOut > 0}
      className="flex-1 overflow-hidden rounded-sm border border-border bg-card"
    >
      <BetBuilderOfTheDayItemHeader builder={builder} onDetails={onDetails} />
      <Box className="flex-1 p-2">
        <Legs
          legs={builder.selections.slice(0, BET_BUILDER_OF_THE_DAY_SELECTIONS_LIMIT)}
          // A card without details must show the whole name, which gets the room of the link.
          marketLines={onDetails ? 1 : 2}
        />
        {onDetails && (
          <Box className="mb-1 items-center">
            <DetailsLink title={t('sb_base:more', { value: leftOut })} onPress={onDetails} />
          </Box>
        )}
        <BetBuilderOfTheDayOddsButton itemId={itemId} />
      </Box>
    </TouchableView>
  );
}

/** The details go with the card that opened them, and with no other. */
function useBetBuilderOfTheDayDetailsModal() {
  // Holds what closes the modal opened last, and stays undefined until the first press, hence the
  // optional call at unmount.
  const close = useRef<() => void>(undefined);
  useEffect(() => () => close.current?.(), []);

  return (builder: Builder) => {
    // The title is fixed at the press, while the legs and the button go on following the store as
    // long as the modal is open.
    close.current = openDetails('bet-builder-of-the-day-details-modal', {
      title: getEventName(builder),
      legs: <DetailsLegs itemId={builder.id} />,
      button: <BetBuilderOfTheDayOddsButton itemId={builder.id} />,
    });
  };
}

/**
 * Shows nothing if the builder goes while its details are open.
 */
function DetailsLegs({ itemId }: { itemId: string }) {
  const builder = useBuilder(itemId);
  const getStartText = useStartText();
  if (!builder) return null;

  return (
    <Box className="flex-row gap-3">
      <Box className="flex-1">
        <Legs legs={builder.selections} />
      </Box>
      <Text className="text-sm leading-4.5 text-base-100">
        {getStartText(builder.startEventDate)}
      </Text>
    </Box>
  );
}

/**
 * Serves the card and the details alike. The details pass no marketLines, so no limit is set on
 * the market names there.
 */
function Legs({ legs, marketLines }: { legs: Builder['selections']; marketLines?: number }) {
  const namesOf = useNamesInLanguage();
  return (
    <Box testID="bbotd-selection-container" className="shrink grow overflow-hidden">
      <SelectionStepperList
        testID="bbotd-selection-list"
        steps={legs.map(namesOf).map(({ marketName, selectionName }) => ({
          texts: (
            <>
              <CardText numberOfLines={marketLines} className="text-md leading-4.5 text-base-100">
                {marketName}
              </CardText>
              <CardText className="leading-4.5 font-medium">{selectionName}</CardText>
            </>
          ),
        }))}
      />
    </Box>
  );
}
