/*
 * Shows pre-match rows, cards, bet builder buttons and the empty list view. It asks for one
 * league's events, then reads their ids from the offer store through the filter chosen in the
 * tabs. The cards and buttons all use one fixed match.
 */
import { useRazoruzuTranslation } from '@/app/i18n';
import {
  BaseEvent,
  EventDataProvider,
  EventItem,
  EventItemList,
  FilterTabs,
  filtersSelectedFilterSelector,
  HeaderContainer,
  NoResultsViewWithIcon,
  OddsButtonWrapper,
  useFiltersStore,
} from '@/event-items';
import { useMinute } from '@/kit/clock';
import { Box } from '@/kit/ui';
import { EventProvider } from '@/offer/event';
import { useEvent as useEventItem, useEvents } from '@/offer/legacy-socket';
import { outrightItemsSelector, prematchEventsIdsSelector, useAppSelector } from '@/offer/store';
import { SPORT_IDS } from '@/vocabulary';
import { Fed, Shelf } from './Shelf';

/**
 * Two names for one league: the path goes to the request, the id to the store selectors. They have
 * to be changed together, or the list looks for a league that was not asked for.
 */
const LEAGUE = { path: 'pilka_nozna/polska/ekstraklasa', id: 'op:tournament:202' };
const MATCH = 'of#op:match:1001';
/**
 * Passed as the market type of the second card, which also sets isMarginZero; the first card of
 * the same match goes without both.
 */
const MARKET_WITHOUT_MARGIN = '901';
/**
 * Gives the three bet builder buttons equal widths in their row.
 */
const EQUAL_SHARE = { flex: 1 };

export function PrematchSections() {
  const { t } = useRazoruzuTranslation();
  useEvents(LEAGUE.path, false);
  const filter = useFiltersStore(filtersSelectedFilterSelector);
  // The clock value goes into the selector as its current time, so a time filter is applied again
  // when the minute changes.
  const minute = useMinute();
  // Ordinary events come first, outrights after them. An id found in both lists is dropped the
  // second time by the Set at the list below: a, b and b, c give a, b, c.
  const ids = useAppSelector((offer) => [
    ...prematchEventsIdsSelector(offer, LEAGUE.id, filter, new Date(minute)),
    ...outrightItemsSelector(offer, LEAGUE.id),
  ]);
  const match = useEventItem(MATCH);

  return (
    <>
      <Shelf id="competition-list">
        <Box className="px-2 pb-2">
          <FilterTabs />
        </Box>
        <HeaderContainer sportId={SPORT_IDS.SOCCER} />
        <EventItemList eventIds={[...new Set(ids)]} />
        <EventItem.DesktopSkeleton />
      </Shelf>

      <Shelf id="cards">
        <Box className="gap-3 px-2">
          <Fed eventId={MATCH}>
            <BaseEvent />
          </Fed>
          <EventProvider eventId={MATCH}>
            <EventDataProvider event={match} marketType={MARKET_WITHOUT_MARGIN} isMarginZero>
              <BaseEvent />
            </EventDataProvider>
          </EventProvider>
        </Box>
      </Shelf>

      <Shelf id="bet-builder">
        <Box className="flex-row gap-2 px-2">
          {['1', '2', '3'].map((selectionId) => (
            <OddsButtonWrapper
              key={selectionId}
              isBetBuilder
              eventId={MATCH}
              marketId={`${MATCH}#1`}
              selectionId={selectionId}
              additionalText={selectionId}
              isLocked={selectionId === '3'}
              testID={`leg.${selectionId}`}
              buttonStyle={EQUAL_SHARE}
            />
          ))}
        </Box>
      </Shelf>

      <Shelf id="empty-list">
        <NoResultsViewWithIcon
          title={t('sb_sports:noResultsFound')}
          description={t('sb_base:noEventAvailableDescription')}
        />
      </Shelf>
    </>
  );
}
