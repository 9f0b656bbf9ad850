/*
 * Shows the favourites that are in play as foldable groups, one per competition. The favourite ids
 * drive it: they go to the details and score subscriptions, and a selector joins them with the
 * offer store and the folded keys into sections. A loader stands in until the hold time is over
 * and there is a section to show. Group headers look up their names in the sport hierarchy.
 */
import { deepEqual } from 'fast-equals';
import { useEffect, useState } from 'react';
import {
  favouriteLiveEventUniqueIdsSelector,
  useFavouritesStoreWithEq,
  useRemoveNonExistentFavourites,
} from '@/favourites';
import { useSportHierarchyDetails } from '@/hierarchy';
import { useEventsDetails, useSubscribeMatchInfoByIds } from '@/offer/legacy-socket';
import { eventItemSelector, useAppSelector } from '@/offer/store';
import { type EventID, registerParentPath } from '@/vocabulary';
import { EventBaseGroupHeader } from '../list/EventBaseGroupHeader';
import { LiveListLoader } from '../list/LiveListLoader';
import { LiveSectionList } from '../list/LiveSectionList';
import { groupTitleOf } from '../list/sections';
import { FavouriteCard } from './FavouriteCard';
import { liveEventFavouritesSectionsSelector, type LiveEventSection } from './favouriteSections';
import { NoFavourites } from './NoFavourites';

/**
 * The server answers event by event. What comes within this time is gathered, so that the list
 * appears whole.
 */
const HOLD_MS = 500;

const renderCard = (eventId: EventID) => <FavouriteCard eventId={eventId} />;

/** The favourites tab. A pull or a change of tab mounts it anew, which also unfolds its groups. */
export function LiveEventFavourites() {
  const ids = useFavouritesStoreWithEq(favouriteLiveEventUniqueIdsSelector);
  useRemoveNonExistentFavourites();
  useEventsDetails(ids);
  useSubscribeMatchInfoByIds(ids);

  const [collapsedIds, setCollapsedIds] = useState<string[]>([]);
  // Works on the latest keys, not on those of the last render, so two quick presses fold and
  // unfold again.
  const toggleSection = (key: string) =>
    setCollapsedIds((keys) =>
      keys.includes(key) ? keys.filter((other) => other !== key) : [...keys, key],
    );
  // The selector builds new arrays at each call. Without the deep comparison every change in the
  // offer would draw the list again.
  const sections = useAppSelector(
    (state) => liveEventFavouritesSectionsSelector(state, ids, collapsedIds),
    deepEqual,
  );

  // True while at least one favourite has no item in the offer yet, whether or not that event
  // turns out to be in play.
  const areAwaited = useAppSelector((offer) => ids.some((id) => !eventItemSelector(offer, id)));

  const [isHeld, setHeld] = useState(true);
  // Runs once per mount. The cleanup stops the timer from touching the state of a list that has
  // gone.
  useEffect(() => {
    const timer = setTimeout(() => setHeld(false), HOLD_MS);
    return () => clearTimeout(timer);
  }, []);

  // Sections that are ready early still wait for the hold to end.
  if (isHeld || sections.length === 0) {
    // With two favourites, both interrupted and both received, nothing is loading and the fallback
    // is undefined, so the loader's own message about no live events shows. Without favourites the
    // loading is skipped even during the hold, and their empty view shows at once.
    return (
      <LiveListLoader
        isLoading={ids.length > 0 && (isHeld || areAwaited)}
        // An interrupted event stays a favourite, so there can be favourites while nothing is live.
        fallback={ids.length > 0 ? undefined : <NoFavourites testID="NoConentIconView" />}
      />
    );
  }
  return (
    <LiveSectionList
      sections={sections}
      renderCard={renderCard}
      renderHeader={(section) => (
        <LiveEventGroupHeader
          section={section}
          isCollapsed={collapsedIds.includes(section.key)}
          onPress={() => toggleSection(section.key)}
        />
      )}
    />
  );
}

interface HeaderProps {
  section: LiveEventSection;
  isCollapsed: boolean;
  onPress: () => void;
}

function LiveEventGroupHeader({ section, ...header }: HeaderProps) {
  // The path is that of the group's first event, so a group that joins several competitions takes
  // its names from that one.
  const { key, competitionPath = '', roundName } = section;
  const competition = useSportHierarchyDetails(competitionPath);
  const category = useSportHierarchyDetails(registerParentPath(competitionPath));

  return (
    <EventBaseGroupHeader.Item
      {...header}
      titleTestID="competitionName"
      competitionIcon={competition.icon}
      competitionGroupName={groupTitleOf(key, {
        categoryName: category.name,
        roundName,
        competitionName: competition.name,
      })}
    />
  );
}
