import { useRazoruzuTranslation } from '@/app/i18n';
import { useCloseModal } from '@/kit/modals';
import { Button } from '@/kit/ui';
import { useLiveChatTrigger } from '@/support';
import { Modal } from '@/ui/modal';
import { getOfferTexts } from '../model/offerTexts';

/** Tells why an offer cannot be cancelled yet. */
export function BetInPlayModal({ isBonus }: { isBonus: boolean }) {
  const { t } = useRazoruzuTranslation();
  const values = { bonusType: t(getOfferTexts(isBonus).name) };
  return (
    <Modal
      header={t('vm_common:account.bonuses.modal.betInPlay.header', values)}
      content={t('vm_common:account.bonuses.modal.betInPlay.content', values)}
      actionButtons={<OfferBetInPlayActions />}
    />
  );
}

function OfferBetInPlayActions() {
  const { t } = useRazoruzuTranslation();
  const { isLoading, isOffered, openLiveChat } = useLiveChatTrigger();
  const close = useCloseModal();

  async function askSupport() {
    if (await openLiveChat()) close();
  }

  return (
    <>
      {isOffered && (
        <Button size="big" loading={isLoading} onPress={() => void askSupport()}>
          {t('vm_core:myAccount.bonuses.modal.betInPlay.support')}
        </Button>
      )}
      <Button size="big" variant="outline" onPress={close} testID="offer-in-play-close">
        {t('vm_core:myAccount.bonuses.betInPlay.closeButton')}
      </Button>
    </>
  );
}
