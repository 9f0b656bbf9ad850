import { useRazoruzuTranslation } from '@/app/i18n';
import { DOCUMENT_TYPE_LABELS } from '@/identity-documents';
import { ownValue } from '@/kit/data';
import { useOwnModals } from '@/kit/modals';
import { Box } from '@/kit/ui';
import { Button } from '@/ui/button';
import { DataPreviewContainer, DataPreviewHeader, DataPreviewValue } from '@/ui/data-preview';
import { Skeleton } from '@/ui/skeleton';
import { LoadingFailed } from '@/ui/status';
import { ContactSupportButton } from '../../ContactSupportButton';
import { STATUS_LOOKS, type PersonalDataDocument } from './documentRecords';
import { DocumentUploadModal } from './upload/DocumentUploadModal';
import { usePersonalDataDocuments } from './usePersonalDataDocuments';

/** The customer's identity documents, what became of them, and the way to add one. */
export function DocumentsScreen() {
  const { t } = useRazoruzuTranslation();
  const { data: documents, isLoading, isLoadingError, refetch } = usePersonalDataDocuments();
  const openOwnModal = useOwnModals();

  return (
    <Box className="gap-4" testID="personalDataDocuments">
      <DataPreviewContainer>
        <Box className="flex-row gap-4">
          <DataPreviewHeader className="flex-1" testID="personalDataDocumentsName">
            {t('vm_common:account.documents.documentImageLabel')}
          </DataPreviewHeader>
          <DataPreviewHeader className="flex-1" testID="personalDataDocumentsStatus">
            {t('vm_common:account.documents.statusLabel')}
          </DataPreviewHeader>
        </Box>
        {isLoading && <Skeleton className="h-[17px] rounded-sm" />}
        {isLoadingError && (
          <LoadingFailed
            title={t('vm_common:account.documents.loadingFailed')}
            onRetry={refetch}
            className="py-4"
          />
        )}
        {documents?.map((document) => (
          <DocumentRow key={document.id} document={document} />
        ))}
        {documents?.length === 0 && <NoDocument />}
        <ContactSupportButton titleKey="vm_common:account.documents.contactSupportButtonLabel" />
      </DataPreviewContainer>
      <Button
        size="big"
        variant="outlineWhite"
        title={t('vm_common:account.documents.modal.title')}
        onPress={() =>
          openOwnModal('documentsModal', <DocumentUploadModal onUploaded={() => void refetch()} />)
        }
        buttonStyle={{ alignSelf: 'flex-end' }}
        testID="personalDataDocumentsModalButton"
      />
    </Box>
  );
}

/** Keeps the placeholder's room, so that the button below does not move as the answer comes. */
function NoDocument() {
  return (
    <Box className="flex-row gap-4">
      <DataPreviewValue className="flex-1">-</DataPreviewValue>
      <DataPreviewValue className="flex-1">-</DataPreviewValue>
    </Box>
  );
}

function DocumentRow({ document }: { document: PersonalDataDocument }) {
  const { t } = useRazoruzuTranslation();
  const { type, number = '', status } = document;
  const { label, color } = STATUS_LOOKS[status];
  const typeKey = ownValue<string>(DOCUMENT_TYPE_LABELS, type);
  return (
    <Box className="flex-row items-center gap-4">
      <DataPreviewValue className="flex-1" testID="personalDataDocumentsName">
        {`${typeKey ? t(typeKey) : ''} ${number}`}
      </DataPreviewValue>
      <DataPreviewValue className="flex-1" style={{ color }} testID="personalDataDocumentsStatus">
        {t(label)}
      </DataPreviewValue>
    </Box>
  );
}
