import { useRazoruzuTranslation } from '@/app/i18n';
import { useCloseModal } from '@/kit/modals';
import { Box } from '@/kit/ui';
import { Modal } from '@/ui/modal';
import { DepositProviderItem } from './DepositProviderItem';
import { type DepositChoice, isChosen } from './depositProviders';

export interface ProviderListProps {
  choices: DepositChoice[];
  chosenCode: string | undefined;
  onChoose: (choice: DepositChoice) => void;
}

export function DepositProvidersModal({ choices, chosenCode, onChoose }: ProviderListProps) {
  const { t } = useRazoruzuTranslation();
  const close = useCloseModal();
  const title = t('vm_common:account.balance.paymentMethod');

  function choose(choice: DepositChoice) {
    onChoose(choice);
    close();
  }

  return (
    <Modal
      header={title}
      contentClassName="p-0 pb-4"
      content={
        <Box role="radiogroup" aria-label={title}>
          {choices.map((choice) => (
            <DepositProviderItem
              key={choice.provider.providerId}
              choice={choice}
              isChosen={isChosen(choice, chosenCode)}
              onPress={() => choose(choice)}
            />
          ))}
        </Box>
      }
    />
  );
}
