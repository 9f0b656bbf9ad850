import { useEffect, useState } from 'react';
import { useRazoruzuTranslation } from '@/app/i18n';
import { useSportHierarchyDetails } from '@/hierarchy';
import { startSettleDeadline } from '@/kit/fed-list';
import { useFocusEffect } from '@/kit/focus';
import { Box, TouchableView } from '@/kit/ui';
import {
  NewWebNotificationsWebSocketProvider,
  useNewWebNotificationsWebSocket,
} from '@/offer/featured-menu';
import { WebSocketMessages } from '@/offer/messages';
import { Chevron } from '@/ui/chevron';
import { SkeletonLoader } from '@/ui/skeleton';
import { SectionTitle } from '../list/PrematchTitle';
import { competitionPathOf, type FeaturedEntry } from './entry';
import { FeaturedSportsMenuItem } from './FeaturedSportsMenuItem';
import { featuredMenuActivate, featuredMenuDeactivate, useFeaturedSportsMenuStore } from './store';

/** How many entries show until the list is expanded. */
const FSM_ITEMS_COUNT = 7;
/** After this long an empty menu is no longer awaited. */
const FSM_SETTLE_DEADLINE_MS = 5000;
/** The entries come one by one: the first waits for the others, so that the page moves once. */
const FSM_BATCH_SETTLE_MS = 250;

/** The events and competitions that the operator features. It holds their socket while mounted. */
export function FeaturedSportsMenu() {
  return (
    <NewWebNotificationsWebSocketProvider
      onActivate={featuredMenuActivate}
      onDeactivate={featuredMenuDeactivate}
    >
      <FeaturedSportsMenuEffects />
      <FeaturedSportsMenuWrapper />
    </NewWebNotificationsWebSocketProvider>
  );
}

/** The server knows no withdrawal of this question. */
function FeaturedSportsMenuEffects() {
  const socket = useNewWebNotificationsWebSocket();
  useFocusEffect(() => {
    socket?.sendMessage(WebSocketMessages.subscribeFeaturedMenuOffer, 'featuredSportsMenu');
    return startSettleDeadline(useFeaturedSportsMenuStore, FSM_SETTLE_DEADLINE_MS);
  }, [socket]);
  return null;
}

function FeaturedSportsMenuWrapper() {
  const { isLoading: areNamesLoading, getDetail } = useSportHierarchyDetails();
  const ids = useFeaturedSportsMenuStore((menu) => menu.ids) ?? [];
  const items = useFeaturedSportsMenuStore((menu) => menu.items);
  const isDeadlineReached = useFeaturedSportsMenuStore((menu) => menu.settleDeadlineReached);
  // A competition is named by the dictionary, which can be late, and shows only then.
  const rows = ids
    .flatMap((id) => items.get(id) ?? [])
    .map((entry) => ({
      entry,
      name: entry.competitorsName || getDetail(competitionPathOf(entry)).name,
    }))
    .filter(({ name }) => name);
  const hasEntries = ids.length > 0;
  const [isBatchSettled, setBatchSettled] = useState(hasEntries);

  useEffect(() => {
    if (!hasEntries || isBatchSettled) return undefined;
    const timer = setTimeout(() => setBatchSettled(true), FSM_BATCH_SETTLE_MS);
    return () => clearTimeout(timer);
  }, [hasEntries, isBatchSettled]);

  const isReady = hasEntries && isBatchSettled;
  // What comes after the deadline is not announced: by then the page has closed the gap.
  if (areNamesLoading || (!isReady && !isDeadlineReached)) return <LayoutSkeletons />;
  return isReady && rows.length > 0 && <FeaturedSportsMenuList rows={rows} />;
}

function FeaturedSportsMenuList({ rows }: { rows: { entry: FeaturedEntry; name: string }[] }) {
  const { t } = useRazoruzuTranslation();
  const [isExpanded, setExpanded] = useState(false);

  return (
    <Box testID="featuredSportsMenuView" className="gap-1">
      <SectionTitle title="sb_base:popular" />
      {(isExpanded ? rows : rows.slice(0, FSM_ITEMS_COUNT)).map((row) => (
        <FeaturedSportsMenuItem key={row.entry.id} {...row} />
      ))}
      {rows.length > FSM_ITEMS_COUNT && (
        <TouchableView
          testID="featuredSportsMenuMore"
          aria-label={t(isExpanded ? 'sb_base:showLess' : 'sb_base:showMore')}
          onPress={() => setExpanded(!isExpanded)}
          className="h-8 items-center justify-center"
        >
          <Chevron direction={isExpanded ? 'up' : 'down'} />
        </TouchableView>
      )}
    </Box>
  );
}

/** As high as a full, collapsed menu. */
function LayoutSkeletons() {
  return (
    <Box testID="featuredSportsMenuLoader" className="gap-1">
      <SkeletonLoader testID="featuredSportsMenuLoaderTitle" height={22} />
      {Array.from({ length: FSM_ITEMS_COUNT }, (_, index) => (
        <SkeletonLoader key={index} testID="featuredSportsMenuLoaderRow" height={40} />
      ))}
      <SkeletonLoader testID="featuredSportsMenuLoaderChevron" height={23} className="mb-2.25" />
    </Box>
  );
}
