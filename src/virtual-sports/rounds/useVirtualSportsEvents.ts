/*
 * Turns the active competition into tabs, rows and a loading flag. For matches the tabs come from
 * the season in the store, and the active round decides which events are asked for; for races the
 * events are asked for first and the tabs are grouped from them. The answer reaches the hook as a
 * `subId` in the virtual sports store, which then selects the events in the offer store.
 */
import { deepEqual } from 'fast-equals';
import { useEffect } from 'react';
import { useLanguage } from '@/app/i18n';
import { sportHierarchyIsPathsEmptySelector, useSportHierarchyStoreWithEq } from '@/hierarchy';
import { useFocusEffect } from '@/kit/focus';
import { useNotificationWebSocket } from '@/offer/legacy-socket';
import { useMarketTypes } from '@/offer/market-types';
import type { EventItem } from '@/offer/records';
import {
  eventItemSelector,
  type OfferState,
  useAppSelector,
  virtualSportEventIdsSelector,
} from '@/offer/store';
import type { EventID } from '@/vocabulary';
import type { ActiveNodes } from '../activeNodes';
import { useVirtualSportsStore } from '../store';
import { followEvents, showList } from './followEvents';
import {
  activeTabOf,
  racingGroupsOf,
  roundsAsTabs,
  runnerRowsOf,
  type VirtualRow,
} from './roundTabs';

/** The tabs of the competition and the rows of the active one. No price renders the caller again. */
export function useVirtualSportsEvents({ sportPath = '', competitionPath, isRacing }: ActiveNodes) {
  const language = useLanguage();
  const { getMarketTypeById } = useMarketTypes();
  const season = useVirtualSportsStore((state) => state.season);
  const chosenId = useVirtualSportsStore((state) => state.activeRoundId);

  const rounds = isRacing ? [] : roundsAsTabs(season, language);
  const roundId = activeTabOf(rounds, chosenId)?.id;
  // Matches wait for a round before they ask. Races ask with the path alone, as `roundId` is
  // undefined for them.
  const subId = useAnsweredSubId(isRacing || roundId ? competitionPath : undefined, roundId);
  const items = useAppSelector(
    (offer) => itemsOf(offer, virtualSportEventIdsSelector(offer, subId)),
    haveSameFixtures,
  );

  const races = isRacing ? racingGroupsOf(items, language) : [];
  const race = activeTabOf(races, chosenId);
  const raceId = race?.id;
  // Reads the races from the store again: `items` is held back while fixtures stay the same, so
  // its markets may be out of date.
  const runners = useAppSelector(
    (offer) =>
      itemsOf(offer, race?.eventIds ?? []).flatMap((item) => runnerRowsOf(item, getMarketTypeById)),
    deepEqual,
  );

  // The race on show stays, also when an earlier one is added before it.
  useEffect(() => {
    // An empty list leaves the choice alone; a chosen race that has left the list gives way to the
    // first tab.
    if (raceId !== undefined && raceId !== chosenId)
      useVirtualSportsStore.getState().setActiveRoundId(raceId);
  }, [raceId, chosenId]);

  // Without this a competition that has no season would count as loading for good.
  const isSeasonless = useVirtualSportsStore((state) => state.seasonlessPath === competitionPath);
  const { isLoading: areCompetitionsLoading } = useSportHierarchyStoreWithEq(
    sportHierarchyIsPathsEmptySelector(sportPath, 'virtual'),
  );
  // Without a competition nobody asks for a season, and without a round nobody for events.
  const isLoading = !competitionPath
    ? areCompetitionsLoading
    : isRacing || roundId
      ? subId === undefined
      : !season && !isSeasonless;

  const rows: VirtualRow[] = isRacing ? runners : items.map(({ id }) => ({ eventId: id }));
  return {
    tabs: isRacing ? races : rounds,
    activeRoundId: isRacing ? raceId : roundId,
    rows,
    isLoading,
  };
}

/** Asks while the screen has focus; the events stay in the store until the subject changes. */
function useAnsweredSubId(path: string | undefined, virtualGroup: string | undefined) {
  const { webSocket } = useNotificationWebSocket();

  useFocusEffect(() => {
    if (!webSocket || !path) return undefined;
    return followEvents(webSocket, { path, virtualGroup });
  }, [webSocket, path, virtualGroup]);
  // Kept apart from the focus effect, so that losing focus withdraws the question but leaves the
  // rows standing.
  useEffect(() => () => showList(null), [path, virtualGroup]);

  // Right after a change of subject the store still holds the old list; comparing path and group
  // keeps its rows from showing under the new tab.
  return useVirtualSportsStore(({ answeredList: list }) =>
    list && list.path === path && list.virtualGroup === virtualGroup ? list.subId : undefined,
  );
}

function itemsOf(offer: OfferState, ids: EventID[]) {
  return ids.flatMap((id) => eventItemSelector(offer, id) ?? []);
}

/**
 * Fixtures are compared by identity and markets not at all, which is what keeps price changes from
 * rendering the caller.
 */
function haveSameFixtures(a: EventItem[], b: EventItem[]) {
  return (
    a.length === b.length &&
    a.every(({ id, event }, at) => id === b[at]?.id && event.fixture === b[at].event.fixture)
  );
}
