import { useLanguage, useRazoruzuTranslation } from '@/app/i18n';
import { reconnect } from '@/kit/network';
import { Box } from '@/kit/ui';
import { EventProvider } from '@/offer/event';
import { useMarketTypes } from '@/offer/market-types';
import { removeDynamicPlaceholders, removePlayerFromName } from '@/offer/names';
import { eventItemSelector, useAppSelector } from '@/offer/store';
import { ANSWER_TIMEOUT_MS, Skeletons, SkeletonWrapper } from '@/ui/skeleton';
import type { EventID, PlayerID } from '@/vocabulary';
import { useOwnBetBuilderMode } from '../bet-builder/useOwnBetBuilderMode';
import { ClosedEventView } from '../event-screen/EventGate';
import { useEventStatus } from '../event-screen/useEventStatus';
import { MarketTypeGroup } from '../group/MarketTypeGroup';
import { getMarketName } from '../lines/line';
import { useMarketLines } from '../lines/useMarketLines';
import { NoMarkets } from '../list/MarketsListLoader';
import { openCountOf } from '../rows/marketRows';
import { useRowsInput } from '../rows/useMarketRows';
import { SelectionRow } from '../selections/SelectionRow';
import { NewDefaultRenderingStrategy } from '../strategies/NewDefaultRenderingStrategy';
import type { StrategyProps } from '../strategies/strategyProps';
import { buildAdvancedPlayerPropsMarketTypesList, type PlayerPageRow } from './playerRows';
import { PlayerTotals } from './PlayerTotals';
import { isTotalsGroupableMarket } from './totalsSides';

interface Props {
  eventId: EventID;
  playerId: PlayerID;
  /** The way back, for a match that takes no more bets. */
  onClose: () => void;
  /** How many cards start open besides the pinned ones. Without it all do. */
  initOpenMarketsNumber?: number;
}

/** One player's markets. The screen around it asks for them, and scrolls. */
export function AdvancedPlayerPropsMarkets({ eventId, playerId, onClose, ...options }: Props) {
  const { t } = useRazoruzuTranslation();
  const { isMissing: areTypesMissing } = useMarketTypes();
  const { status } = useEventStatus(eventId);
  const isOver = status === 'closed';
  useOwnBetBuilderMode(eventId, false);
  // The cards leave the player's name out, so another screen's markets would pass for his.
  const isHis = useAppSelector((state) => eventItemSelector(state, eventId)?.playerId === playerId);
  const isOutright = useAppSelector((state) => !!eventItemSelector(state, eventId)?.isOutright);

  return (
    <EventProvider eventId={eventId} isOutright={isOutright}>
      <SkeletonWrapper
        isLoading={!isOver && (areTypesMissing || !isHis)}
        isEmptyData={isOver}
        timeout={ANSWER_TIMEOUT_MS}
        // The server says nothing about a match that it no longer offers: no retry would help.
        onRetry={status === 'loading' && !areTypesMissing ? undefined : reconnect}
        layoutSkeleton={<Skeletons number={4} className="px-2 py-0" skeletonClassName="h-31" />}
        fallback={
          <ClosedEventView
            title={isOver ? t('sb_sports:matchIsOver') : undefined}
            action={{ title: t('sb_base:header.back'), onPress: onClose }}
          />
        }
      >
        <MarketsOfPlayer {...options} />
      </SkeletonWrapper>
    </EventProvider>
  );
}

function MarketsOfPlayer(options: Pick<Props, 'initOpenMarketsNumber'>) {
  const input = useRowsInput(options);
  const rows = buildAdvancedPlayerPropsMarketTypesList(input);
  if (rows.length === 0) return <NoMarkets />;
  const listedIds = rows.flat().map(({ _id }) => _id);
  const openCount = openCountOf(input, listedIds);
  return (
    <Box testID="advanced-player-props-markets-list" className="pb-6">
      {rows.map((types, index) => {
        const key = types.map(({ _id }) => _id).join('_');
        const isOpen = index < openCount;
        return types.length > 1 ? (
          <GoalScorerGroup key={key} types={types} isOpen={isOpen} />
        ) : (
          <SingleType key={key} marketType={types[0]} isOpen={isOpen} />
        );
      })}
    </Box>
  );
}

function SingleType({ marketType, isOpen }: StrategyProps) {
  const totals = useMarketLines(marketType._id).filter(isTotalsGroupableMarket);
  const name = removePlayerFromName(marketType.lc[useLanguage()] ?? marketType.n);
  const title = removeDynamicPlaceholders(name);

  if (totals.length > 0)
    return <PlayerTotals marketType={marketType} lines={totals} title={title} isOpen={isOpen} />;
  // A card for each line, under the line's own name if the type's has placeholders: that name would
  // be the same for all.
  return (
    <NewDefaultRenderingStrategy
      marketType={marketType}
      marketNameOverride={title === name ? title : undefined}
      isOpen={isOpen}
    />
  );
}

function GoalScorerGroup({ types, isOpen }: { types: PlayerPageRow; isOpen: boolean }) {
  const { t } = useRazoruzuTranslation();
  const [first] = types;
  const title = t(
    `sb_sports:advancedPlayer.topPlayer.statsTab.${first.properties.advancedPlayerTab}`,
  );
  return (
    <MarketTypeGroup marketType={first} title={title} isOpen={isOpen}>
      {types.map(({ _id }) => (
        <GoalScorerRows key={_id} marketTypeId={_id} />
      ))}
    </MarketTypeGroup>
  );
}

/** The only selection is the player himself, so a row says what its market is. */
function GoalScorerRows({ marketTypeId }: { marketTypeId: string }) {
  const language = useLanguage();
  return useMarketLines(marketTypeId).flatMap((line) =>
    line.selections.map(({ id }) => (
      <SelectionRow
        key={`${line.id}.${id}`}
        marketId={line.id}
        selectionId={id}
        name={getMarketName(line, language)}
      />
    )),
  );
}
