import { useEffect, useLayoutEffect } from 'react';
import { type ActiveNodes, useActiveNodes } from '../activeNodes';
import { useVirtualSportsStore } from '../store';

export type VirtualSportsLink = {
  sportNodeId?: string;
  competitionNodeId?: string;
};

/** The active sport and competition: those of the link, of the last visit, or the first ones. */
export function useVirtualSportsChoice(link: VirtualSportsLink | undefined): ActiveNodes {
  const nodes = useActiveNodes();
  const { sportPath, competitionPath } = nodes;
  const hasChosen = useVirtualSportsStore((state) => state.activeCompetitionPath !== null);

  // Depends on the link's record itself, not on its members: the same link followed again must
  // choose again.
  useLayoutEffect(() => {
    if (!link?.sportNodeId) return;
    const { initActiveNodes } = useVirtualSportsStore.getState();
    initActiveNodes(link.sportNodeId, link.competitionNodeId ?? null);
  }, [link]);

  // Stores the first sport and competition as the choice: if the server changes their order, the
  // customer stays where they are.
  useEffect(() => {
    if (hasChosen || !sportPath) return;
    const { activeSportPath, activeCompetitionPath, initActiveNodes } =
      useVirtualSportsStore.getState();
    const hasLinkChosenSince =
      activeCompetitionPath || (activeSportPath ?? sportPath) !== sportPath;
    if (!hasLinkChosenSince) initActiveNodes(sportPath, competitionPath ?? null);
  }, [hasChosen, sportPath, competitionPath]);

  return nodes;
}
