import { useEffect, useState } from 'react';
import { isSignedInSelector, useAuthStore } from '@/app/auth';
import { useRazoruzuTranslation } from '@/app/i18n';
import { getMoneyRequest, isNews, useMoneyRequest } from '@/app/money';
import { openModal, removeModal, useCloseModal, useModalsStore } from '@/kit/modals';
import { PressShield } from '@/kit/ui';
import { Modal } from '@/ui/modal';
import { PaymentStatusView } from './PaymentStatusView';
import { dismissPayment, forgetReadEnd, type PaymentView } from './paymentView';

/** On how many screens in front a panel shows the payment. */
const panels = new Map<PaymentView, number>();

/**
 * Called as a panel takes over to show how a payment stands. The function that it returns is for
 * leaving it: what came too late to be read there is then told in a sheet.
 */
export function enterPanel(view: PaymentView) {
  const count = (change: number) => panels.set(view, (panels.get(view) ?? 0) + change);
  count(1);
  removeModal(view.modalKey);
  return () => {
    count(-1);
    if (isNews(getMoneyRequest(view.key))) showStatus(view);
  };
}

/**
 * Tells how a payment stands wherever the customer is by now: in a sheet, unless a panel says it.
 * False if there is nothing to tell.
 */
export function showStatus(view: PaymentView): boolean {
  const look = view.getLook(getMoneyRequest(view.key));
  // Whoever is just being signed out has no sheets.
  if (!look || !isSignedInSelector(useAuthStore.getState())) return false;
  if (!panels.get(view)) openModal(view.modalKey, <StatusSheet view={view} />);
  return true;
}

export const isInSheet = ({ modalKey }: PaymentView) =>
  useModalsStore.getState().modals.some(({ key }) => key === modalKey);

function StatusSheet({ view }: { view: PaymentView }) {
  const { t } = useRazoruzuTranslation();
  const close = useCloseModal();
  const latest = view.getLook(useMoneyRequest(view.key));
  const [look, setLook] = useState(latest);
  // The payment is forgotten as the sheet closes, which still shows it while it slides away.
  if (latest && latest !== look) setLook(latest);
  // The app's whole view may have gone, and the sheet with it. Its customer would read it as another
  // payment when they come to the form.
  useEffect(
    () => () => {
      if (!panels.get(view) && !isInSheet(view)) forgetReadEnd(view);
    },
    [view],
  );

  function dismiss() {
    close();
    dismissPayment(view);
  }

  /** Pressed to leave the form, it must not put away an answer that has just come. */
  function takeBackKey() {
    if (!isNews(getMoneyRequest(view.key))) dismiss();
  }

  return (
    <>
      <Modal
        header={t(view.title)}
        contentClassName="px-2 pb-8"
        content={look && <PaymentStatusView look={look} />}
        onClose={dismiss}
        onBackKey={takeBackKey}
      />
      {/* A press that was to close a payment under way must not put away its outcome. */}
      <PressShield key={look?.title} />
    </>
  );
}
