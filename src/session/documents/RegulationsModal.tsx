/*
 * Shows one document's name and description in a modal that is not closable, which leaves the
 * accept and reject buttons of RegulationsActions as the ways on.
 */
import { useRazoruzuTranslation } from '@/app/i18n';
import { Modal } from '@/ui/modal';
import type { Regulation } from './regulations';
import { RegulationsActions } from './RegulationsActions';

export function RegulationsModal({ regulation }: { regulation: Regulation }) {
  const { t } = useRazoruzuTranslation();
  return (
    <Modal
      isDark
      isClosable={false}
      header={t('vm_core:core.legal.generic:dialogTitle', { title: regulation.name })}
      content={regulation.description}
      actionButtons={<RegulationsActions regulation={regulation} />}
    />
  );
}
