import { useRazoruzuTranslation } from '@/app/i18n';
import { useReadableState } from '@/kit/hooks';
import { useCloseModal } from '@/kit/modals';
import { Modal } from '@/ui/modal';
import { getOfferTexts } from '../model/offerTexts';

const CANCEL = {
  header: 'vm_common:account.bonuses.modal.cancel.header',
  text: 'vm_common:account.bonuses.modal.cancel.text',
  accept: 'vm_common:account.bonuses.modal.cancel.acceptButton',
  close: 'vm_common:account.bonuses.modal.cancel.closeButton',
};

const SWITCH: typeof CANCEL = {
  header: 'vm_common:account.bonuses.modal.cancelConfirmation.header',
  text: 'vm_common:account.bonuses.modal.cancelConfirmation.text',
  accept: 'vm_common:account.bonuses.modal.cancelConfirmation.acceptButton',
  close: 'vm_common:account.bonuses.modal.cancelConfirmation.closeButton',
};

interface Props {
  isBonus: boolean;
  /** Another offer is to start in place of the cancelled one. */
  isSwitch: boolean;
  /** Whether the question is settled. Otherwise it stays, to be answered again. */
  onAccept: () => Promise<boolean>;
}

/** Asks before a running offer is cancelled. It cannot be left while its request runs. */
export function CancelOfferModal({ isBonus, isSwitch, onAccept }: Props) {
  const { t } = useRazoruzuTranslation();
  const close = useCloseModal();
  const [isCancelling, setIsCancelling, readIsCancelling] = useReadableState(false);
  const texts = isSwitch ? SWITCH : CANCEL;
  const values = { bonusType: t(getOfferTexts(isBonus).name) };

  async function accept() {
    setIsCancelling(true);
    if (await onAccept()) close();
    else setIsCancelling(false);
  }

  /** A "no" that a busy phone hands over together with the "yes" before it comes too late. */
  function keep() {
    if (!readIsCancelling()) close();
  }

  return (
    <Modal
      header={t(texts.header, values)}
      content={t(texts.text, values)}
      isClosable={!isCancelling}
      onClose={keep}
      actionButtons={[
        {
          children: t(texts.accept, values),
          variant: 'destructive',
          disableClosing: true,
          onPress: accept,
          testID: 'offer-cancel-accept',
        },
        {
          children: t(texts.close),
          variant: 'outline',
          disabled: isCancelling,
          disableClosing: true,
          onPress: keep,
          testID: 'offer-cancel-close',
        },
      ]}
    />
  );
}
