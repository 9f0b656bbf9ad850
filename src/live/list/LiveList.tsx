/*
 * Puts together the live list of the active sport. The subscriber is mounted for the subscribed
 * paths, the list store holds the events and their sections, and the markets bar and the cards
 * read from that store. Bar and cards sit inside one provider, while the effects stand beside it.
 * The choice of sport comes from the tabs store and starts the whole round again.
 */
import { type ReactNode, useEffect } from 'react';
import { useSportHierarchyDetails, useSportHierarchyStoreWithEq } from '@/hierarchy';
import { useMarketTypes } from '@/offer/market-types';
import type { EventID } from '@/vocabulary';
import { LiveListMiniature } from '../card/LiveListMiniature';
import {
  useLiveEventTabsStore,
  useLiveEventTabsStoreWithEq,
} from '../sport-tabs/LiveEventTabsProvider';
import {
  liveEventTabsActivePathSelector,
  liveEventTabsIsChangingSelector,
  liveEventTabsSubscribedPathsSelector,
  liveSportsStatusSelector,
} from '../sport-tabs/selectors';
import { EventBaseGroupHeader } from './EventBaseGroupHeader';
import { LiveListLoader } from './LiveListLoader';
import {
  liveListBaseMarketTypesSelector,
  liveListIsCollapsedSelector,
  liveListIsLoadingSelector,
  useLiveListStore,
} from './liveListStore';
import { LiveListSubscriber } from './LiveListSubscriber';
import { LiveSectionList } from './LiveSectionList';
import { EventBaseMarketsHeader } from './markets-header/EventBaseMarketsHeader';
import { EventBaseMarketsHeaderProvider } from './markets-header/EventBaseMarketsHeaderProvider';
import type { LiveListSection } from './sections';

/** The live events of the active sport, by competition, under the bar that names their market. */
export function LiveList() {
  // Used as a key, it mounts the provider with its bar and cards anew for another sport, so no
  // state held inside them carries over. The effects are outside the key and stay mounted.
  const activePath = useLiveEventTabsStore(liveEventTabsActivePathSelector);
  return (
    <>
      <LiveListMarketsHeaderProvider key={activePath}>
        <LiveListMarketsHeader />
        <LiveListSections />
      </LiveListMarketsHeaderProvider>
      <LiveListEffects />
    </>
  );
}

function LiveListEffects() {
  const paths = useLiveEventTabsStoreWithEq(liveEventTabsSubscribedPathsSelector);
  const isChangingTab = useLiveEventTabsStore(liveEventTabsIsChangingSelector);
  const { data: names } = useSportHierarchyDetails();
  const { getMarketTypeById } = useMarketTypes();
  // Names and market types can arrive after the events, so a change in either groups the stored
  // events again.
  useEffect(() => useLiveListStore.getState().regroup(), [names, getMarketTypeById]);

  // Taking the subscriber away empties the list: the skeletons show while the indicator slides, and
  // the new tab never renders the old sport's cards.
  return paths && !isChangingTab ? <LiveListSubscriber paths={paths} /> : null;
}

function LiveListMarketsHeaderProvider({ children }: { children: ReactNode }) {
  // The markets are taken from the list itself, so the bar offers what the store has found in the
  // events.
  const baseMarketTypes = useLiveListStore(liveListBaseMarketTypesSelector);
  return (
    <EventBaseMarketsHeaderProvider baseMarketTypes={baseMarketTypes}>
      {children}
    </EventBaseMarketsHeaderProvider>
  );
}

function LiveListMarketsHeader() {
  // Shares its loading rule with the sections, so that bar and cards leave their skeletons
  // together.
  return <EventBaseMarketsHeader isLoading={useIsLiveListLoading()} />;
}

/** Without a live sport there is no list to ask for. */
function useIsLiveListLoading() {
  const hasSport = useLiveEventTabsStore(liveEventTabsActivePathSelector) !== undefined;
  const areSportsLoading = useSportHierarchyStoreWithEq(liveSportsStatusSelector).isLoading;
  const areEventsLoading = useLiveListStore(liveListIsLoadingSelector);
  // If the sports have loaded and none is live, both parts in the brackets are false. The result
  // is then not loading, even if the list store still waits for events that nobody will ask for.
  return areEventsLoading && (hasSport || areSportsLoading);
}

function LiveListSections() {
  const sections = useLiveListStore((state) => state.sections);
  const collapsed = useLiveListStore((state) => state.collapsed);
  const isLoading = useIsLiveListLoading();
  // An empty list covers both waiting and having no events; the loading flag tells the loader
  // which of the two to show.
  if (sections.length === 0) return <LiveListLoader isLoading={isLoading} />;

  // A folded section is passed on as a copy with no cards, so its header remains while the store
  // keeps the events for unfolding. Open sections go through as the same objects.
  return (
    <LiveSectionList
      sections={sections.map((section) =>
        collapsed.has(section.competitionId) ? { ...section, data: [] } : section,
      )}
      renderCard={renderCard}
      renderHeader={renderHeader}
    />
  );
}

/**
 * Both render functions stand outside the component, so they stay the same from render to render
 * and don't make the list draw its rows again.
 */
const renderCard = (eventId: EventID) => <LiveListMiniature eventId={eventId} />;
const renderHeader = (section: LiveListSection) => <LiveListGroupHeader section={section} />;

function LiveListGroupHeader({ section }: { section: LiveListSection }) {
  const { competitionId, competitionGroupName, competitionIcon } = section;
  // The header reads its folded state from the store by competition id, so it does not depend on
  // the copied section. Since the store keeps that state by id, a new list does not unfold the
  // group.
  const isCollapsed = useLiveListStore(liveListIsCollapsedSelector(competitionId));
  const toggleCollapse = useLiveListStore((state) => state.toggleCollapse);
  return (
    <EventBaseGroupHeader.Item
      competitionGroupName={competitionGroupName}
      competitionIcon={competitionIcon}
      isCollapsed={isCollapsed}
      onPress={() => toggleCollapse(competitionId)}
    />
  );
}
