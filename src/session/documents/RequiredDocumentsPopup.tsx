import { useEffect, useEffectEvent } from 'react';
import { NotificationQueueProvider, usePassTurn } from '@/app/popups';
import { keepTrying } from '@/kit/keepTrying';
import { openModal, useUnmountModals } from '@/kit/modals';
import { fillInRegulations, usePersonalRegulations } from './api';
import { regulationsToSign } from './regulations';
import { CONFIRMATION_MODAL_KEY } from './RegulationsActions';
import { RegulationsModal } from './RegulationsModal';

const POPUP_ID = 'regulations';

/** After a sign-in, puts each required document in front of the customer until it is accepted. */
export function RequiredDocumentsPopup() {
  return (
    <NotificationQueueProvider id={POPUP_ID} requireSignIn>
      <RegulationsModalProvider />
    </NotificationQueueProvider>
  );
}

function RegulationsModalProvider() {
  const { data, isFetched, hasFailed } = usePersonalRegulations();
  const [next] = regulationsToSign(data);
  const nextId = next?.definitionId;

  const offerNext = useEffectEvent(() => {
    if (next) openModal(POPUP_ID, <RegulationsModal key={next.definitionId} regulation={next} />);
  });

  useEffect(() => {
    if (nextId !== undefined) offerNext();
  }, [nextId]);

  // New terms must reach the customer, and every later pop-up waits for them.
  useEffect(() => (hasFailed ? keepTrying(fillInRegulations) : undefined), [hasFailed]);

  usePassTurn(POPUP_ID, isFetched && !hasFailed && !next);
  useUnmountModals([POPUP_ID, CONFIRMATION_MODAL_KEY]);
  return null;
}
