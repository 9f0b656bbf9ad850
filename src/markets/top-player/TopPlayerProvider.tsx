import { type ReactNode, useState } from 'react';
import { createRequiredContext } from '@/kit/hooks';
import { type ModalBody, useOwnModals } from '@/kit/modals';
import { useAppSelector } from '@/offer/store';
import type { Line } from '../lines/line';
import { useCardState } from '../list/cardMemory';
import type { StatsTabId } from './offer/playerOffer';
import { usePlayerOffer } from './offer/usePlayerOffer';

export const TOP_PLAYER_MODAL_KEYS = {
  PICKER_MODAL: 'top-player-picker-modal',
  MARKETS_MODAL: 'top-player-markets-modal',
  TOOLTIP_MODAL: 'top-player-tooltip-modal',
} as const;

export interface Choice {
  activePlayerId: string | null;
  /** Null while the player has had no markets. */
  activeTabId: StatsTabId | null;
}

interface TopPlayerContextValue extends Choice {
  offer: ReturnType<typeof usePlayerOffer>;
  /** Those of the active player. */
  tabIds: StatsTabId[];
  /** Those of the active player under the active tab. */
  lines: readonly Line[];
  setActivePlayerId: (playerId: string) => void;
  setActiveTabId: (tabId: StatsTabId) => void;
  /** The modal goes when the provider does. */
  openOwnModal: (key: string, body: ModalBody) => void;
}

const NOBODY: Choice = { activePlayerId: null, activeTabId: null };

const [TopPlayerContext, useTopPlayer] =
  createRequiredContext<TopPlayerContextValue>('TopPlayerProvider');
export { useTopPlayer };

/** Which player and tab are shown. Without `initial` it starts on the likeliest scorer. */
export function TopPlayerProvider(props: { initial?: Choice; children: ReactNode }) {
  const { initial, children } = props;
  const offer = usePlayerOffer();
  const openOwnModal = useOwnModals();
  const [choice, setChoice] = useCardState('player', initial ?? NOBODY);
  const { activePlayerId, activeTabId } = choice;

  // The first player is chosen whenever the offer comes, and stays however the prices move.
  const hasOffer = offer.byPlayer.size > 0 && offer.players.size > 0;
  const [hadOffer, setHadOffer] = useState(activePlayerId !== null);
  const firstPlayerId = useAppSelector((state) =>
    hasOffer && !hadOffer && !initial ? offer.orderedPlayersSelector(state)[0]?.playerId : null,
  );
  if (hasOffer !== hadOffer) setHadOffer(hasOffer);

  const tabs = activePlayerId ? offer.byPlayer.get(activePlayerId) : undefined;
  const tabIds = [...(tabs?.keys() ?? [])];
  const lines = activeTabId ? tabs?.get(activeTabId) : undefined;
  if (firstPlayerId) setChoice({ activePlayerId: firstPlayerId, activeTabId: null });
  else if (!lines && tabIds[0]) setChoice({ activePlayerId, activeTabId: tabIds[0] });

  const value: TopPlayerContextValue = {
    ...choice,
    offer,
    tabIds,
    lines: lines ?? [],
    setActivePlayerId: (id) =>
      setChoice((old) =>
        old.activePlayerId === id ? old : { activePlayerId: id, activeTabId: null },
      ),
    setActiveTabId: (id) => setChoice((old) => ({ ...old, activeTabId: id })),
    openOwnModal,
  };
  return <TopPlayerContext value={value}>{children}</TopPlayerContext>;
}
