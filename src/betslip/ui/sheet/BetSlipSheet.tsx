/*
 * Shows the slip as a full-height modal and decides when that modal goes away without a press. The
 * providers wrap Sheet because it reads the placing state from them, and the place provider is
 * also told whether the modal is open. Leaving the placing screen, a layout grown too wide, an
 * emptied slip and an outside link all end in the same close function.
 */
import { useEffect } from 'react';
import {
  betSlipIsEmptySelector,
  BetSlipPlaceProvider,
  useBetSlipPlace,
  useBetSlipStore,
} from '@/betslip/model';
import { useCloseModal, useIsModalOpen, useUnmountModals } from '@/kit/modals';
import { BreakpointsQuery, useResponsiveView } from '@/kit/responsive';
import { isWebApp } from '@/kit/runMode';
import { Modal } from '@/ui/modal';
import { BetSlipMessagesProvider } from '../messages/BetSlipMessagesProvider';
import { BetSlipPlace } from '../placing/BetSlipPlace';
import { BetSlipBody } from './BetSlipBody';
import { KeyboardWatch } from './keyboard';
import { SLIP_MODALS } from './modals';
import { useGiveWayToLinks } from './useGiveWayToLinks';

/** The full slip on a phone: the body of the modal that the banner opens. */
export function BetSlipSheet() {
  return (
    <BetSlipPlaceProvider isOpen={useIsModalOpen()}>
      <BetSlipMessagesProvider>
        <KeyboardWatch>
          <Sheet />
        </KeyboardWatch>
      </BetSlipMessagesProvider>
    </BetSlipPlaceProvider>
  );
}

function Sheet() {
  const close = useCloseModal();
  const { isPending, isSuccess } = useBetSlipPlace();
  const isEmpty = useBetSlipStore(betSlipIsEmptySelector);
  const isNarrow = useResponsiveView(BreakpointsQuery.upToLg);
  // A tablet has no side panel to take over. A bet on its way is shown to its end.
  const shouldClose = (isWebApp && !isNarrow) || (isEmpty && !isPending && !isSuccess);

  // An empty slip closes the sheet only when isPending and isSuccess are both false. A slip
  // emptied by a successful bet therefore stays up, and closes once the verdict has been reset.
  useEffect(() => {
    if (shouldClose) close();
  }, [shouldClose, close]);
  useGiveWayToLinks(close);
  useUnmountModals([SLIP_MODALS.ODDS, SLIP_MODALS.TAX, SLIP_MODALS.SYSTEMS]);

  return (
    <Modal
      isDark
      snapPoint="100%"
      contentScrollEnabled={false}
      contentClassName="flex-1 p-0"
      testID="betSlipSheet"
      content={
        <BetSlipPlace onLeave={close}>
          <BetSlipBody />
        </BetSlipPlace>
      }
    />
  );
}
