/*
 * Lets the route decide whether a shared bet is on show. While the parameters hold an id and the
 * app is in the foreground, an inner component loads the bet and opens the modal; closing the
 * modal or leaving the screen clears the id, which unmounts that component.
 */
import { useNavigation, useRoute } from '@react-navigation/core';
import { useEffect } from 'react';
import { z } from 'zod';
import { closeModalUnlessStartUp } from '@/app/popups';
import { useBackground } from '@/kit/background';
import { useLatest } from '@/kit/hooks';
import { openModal, removeModal, useModalsStore } from '@/kit/modals';
import { SharedMyBetModal } from './SharedMyBetModal';
import { useSharedMyBet } from './useSharedMyBet';

const MODAL_KEY = 'SharedMyBet';

const WithId = z.object({ betSlipId: z.string().min(1) });
/**
 * The id may stand in the parameters themselves or one level down under `params`; both forms come
 * out as the same object.
 */
const LinkParams = z.union([WithId, z.object({ params: WithId }).transform((all) => all.params)]);

/** Shows the bet that the route's `betSlipId` names in a modal, and renders nothing itself. */
export function BetSlipPreview() {
  const navigation = useNavigation();
  const betSlipId = LinkParams.safeParse(useRoute().params).data?.betSlipId;
  const isBackground = useBackground();
  const clearId = () => navigation.setParams({ betSlipId: undefined, params: undefined } as never);

  useEffect(() => (betSlipId ? navigation.addListener('blur', clearId) : undefined));

  if (!betSlipId || isBackground) return null;
  return <SharedMyBet key={betSlipId} myBetId={betSlipId} onClose={clearId} />;
}

function SharedMyBet({ myBetId, onClose }: { myBetId: string; onClose: () => void }) {
  const { outcome, retry } = useSharedMyBet(myBetId);
  const latestOnClose = useLatest(onClose);

  useEffect(() => {
    closeModalUnlessStartUp();
    // However the modal is closed, the route must lose the id, or the same link would open nothing
    // next time.
    const stopWatching = useModalsStore.subscribe(
      ({ modals }) => modals.some(({ key }) => key === MODAL_KEY),
      (isOpen) => isOpen || latestOnClose.current(),
    );
    return () => {
      // Watching must stop before the modal is removed. Otherwise going to the background would
      // count as closing, the id would be lost and the bet would not open again on return.
      stopWatching();
      removeModal(MODAL_KEY);
    };
  }, [latestOnClose]);

  useEffect(() => {
    if (outcome) openModal(MODAL_KEY, <SharedMyBetModal outcome={outcome} onRetry={retry} />);
  }, [outcome, retry]);

  return null;
}
