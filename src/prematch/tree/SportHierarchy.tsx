/*
 * Draws a node of the sport tree and, once it is opened, the nodes below it. SportHierarchy puts
 * the node's place into a context, the selector picks a kind of row by the node's type, and a
 * category row opens a dropdown that renders SportHierarchy again for each child. That recursion
 * raises the depth by one at each step and hands source and isFavourite down unchanged. Row pieces
 * take no node props; they read the nearest context, so they have to be rendered inside the
 * provider.
 */
import { type ReactNode, useRef, useState } from 'react';
import { View } from 'react-native';
import { useRazoruzuTranslation } from '@/app/i18n';
import {
  sportHierarchyIsPathsEmptySelector,
  sportHierarchyServerPath,
  SportHierarchySubscriptionProvider,
  sportHierarchyToggledPathsSelector,
  sportHierarchyTypeSelector,
  TOP_ODDS_PATH,
  useSportHierarchyDetails,
  useSportHierarchyStore,
  useSportHierarchyStoreWithEq,
} from '@/hierarchy';
import { reconnect } from '@/kit/network';
import { BreakpointsQuery, useResponsiveView } from '@/kit/responsive';
import { Box, Text } from '@/kit/ui';
import { Skeletons, SkeletonWrapper } from '@/ui/skeleton';
import { usePrematchList } from '../list/PrematchListProvider';
import { SportHierarchyChevron, SportHierarchyIcon, SportHierarchyTitle } from './rowPieces';
import { SportHierarchyAction, SportHierarchyRedirect } from './SportHierarchyAction';
import { SportHierarchyCompetition } from './SportHierarchyCompetition';
import {
  type NodePlace,
  SportHierarchyProvider,
  useNodeValue,
  useSportHierarchy,
} from './SportHierarchyProvider';

type Props = Pick<NodePlace, 'path' | 'parentPath'> & Partial<NodePlace>;

/** One node of the sport tree, with whatever it unfolds. Empty while the store lacks it. */
export function SportHierarchy(props: Props) {
  const { path, parentPath, source = 'prematch', depth = 0, isFavourite = false } = props;
  // Read with the props and not with useNodeValue, because the provider is rendered below this
  // point. The type is needed here just for the testID: a path ending in "/7" of type SPORT at
  // depth 0 gives "sport-hierarchy-7-sport-depth0".
  const type = useSportHierarchyStore(sportHierarchyTypeSelector(parentPath, source, path));

  return (
    <SportHierarchyProvider value={{ path, parentPath, source, depth, isFavourite }}>
      <Box
        testID={`sport-hierarchy-${path.split('/').pop()}-${type?.toLowerCase()}-depth${depth}`}
        className={depth === 0 ? 'overflow-hidden rounded-sm' : undefined}
      >
        <SportHierarchySelector />
      </Box>
    </SportHierarchyProvider>
  );
}

/**
 * Types drawn as a link or a competition need a case in nodeTarget, or pressing them does nothing.
 * The others unfold in place and need none.
 */
function SportHierarchySelector() {
  const { source } = useSportHierarchy();
  const isPhone = useResponsiveView(BreakpointsQuery.isMobile);

  switch (useNodeValue(sportHierarchyTypeSelector)) {
    // On a phone a sport leads to its own screen; on wider views it unfolds here like a category.
    case 'SPORT':
      return isPhone ? <SportHierarchyLink /> : <SportHierarchyCategory />;
    case 'CATEGORY':
    case 'ESPORT_CATEGORY':
    case 'TOP_ODDS':
      return <SportHierarchyCategory />;
    case 'COMPETITION':
    case 'ESPORT_COMPETITION':
      // Virtual competitions get the plain link row, without the star and the counter.
      return source === 'virtual' ? <SportHierarchyLink /> : <SportHierarchyCompetition />;
    case 'MARGIN_ZERO':
      return <SportHierarchyLink />;
    case undefined:
      return null;
  }
}

function SportHierarchyLink() {
  return (
    <SportHierarchyRedirect>
      <SportHierarchyIcon />
      <SportHierarchyTitle />
      <SportHierarchyChevron />
    </SportHierarchyRedirect>
  );
}

/**
 * Each row holds its own open state, so siblings can be open side by side. The state goes when the
 * row unmounts, and the row then comes back closed.
 */
function SportHierarchyCategory() {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <SportHierarchyAction aria-expanded={isOpen} onPress={() => setOpen(!isOpen)}>
        <SportHierarchyIcon />
        <SportHierarchyTitle />
        <SportHierarchyChevron direction={isOpen ? 'up' : 'down'} />
      </SportHierarchyAction>
      {isOpen && <SportHierarchyDropdown />}
    </>
  );
}

/** The children of an open node. They are asked for only while it is open. */
function SportHierarchyDropdown() {
  const { t } = useRazoruzuTranslation();
  const { path, source, depth, isFavourite } = useSportHierarchy();
  const { data: names } = useSportHierarchyDetails();
  // The children are read by the shown path, while the subscription below asks by the server's
  // path for the same node. With isFavourite set, just the starred children are listed.
  const children = useSportHierarchyStoreWithEq(
    sportHierarchyToggledPathsSelector(path, source, isFavourite, names),
  );
  // Loading is asked about separately, since an empty list of children alone does not tell "not
  // here yet" from "nothing to show".
  const { isLoading } = useSportHierarchyStoreWithEq(
    sportHierarchyIsPathsEmptySelector(path, source),
  );

  // Skeleton, text and children exclude one another: the last two both require that loading is
  // over, and then the number of children decides. The top odds node gets no subscription, as its
  // nodes come from the app's own static items.
  return (
    <>
      {path !== TOP_ODDS_PATH && (
        <SportHierarchySubscriptionProvider path={sportHierarchyServerPath(path)} source={source} />
      )}
      {isLoading && (
        <SkeletonWrapper
          isLoading
          onRetry={reconnect}
          layoutSkeleton={
            <Skeletons number={2} className="gap-1 p-0 py-1" skeletonClassName="h-10" />
          }
        />
      )}
      {!isLoading && children.length === 0 && (
        // The starred ones can all be away.
        <Text className="bg-base-800 p-3 text-center text-base-100">{t('sb_sports:noEvents')}</Text>
      )}
      {!isLoading && children.length > 0 && (
        <SportHierarchyScrollIntoView>
          {children.map((child) => (
            <Box key={child} className="border-b border-base-500 bg-base-800">
              <SportHierarchy
                path={child}
                parentPath={path}
                source={source}
                depth={depth + 1}
                isFavourite={isFavourite}
              />
            </Box>
          ))}
        </SportHierarchyScrollIntoView>
      )}
    </>
  );
}

/** Scrolls to its children when they first have their place. */
function SportHierarchyScrollIntoView({ children }: { children: ReactNode }) {
  // The list can be missing, hence the optional call below; the children are then shown without
  // any scrolling.
  const list = usePrematchList();
  const view = useRef<View>(null);
  const isRevealed = useRef(false);

  // Layout is reported again whenever the size changes, for example when a nested category is
  // opened. Without the flag, each such change would scroll the list back to this node.
  function revealOnce() {
    if (view.current && !isRevealed.current) list?.reveal(view.current);
    isRevealed.current = true;
  }

  // With collapsable left on, Android may drop a view that only wraps others, and the ref would
  // have no native view to measure.
  return (
    <View ref={view} collapsable={false} onLayout={revealOnce}>
      {children}
    </View>
  );
}
