/*
 * Lists the account's stored documents with their status and opens the upload modal in two ways:
 * blank from the button at the bottom, or filled in from a row whose status is DRAFT. The answer
 * passes through `withoutReplacedDrafts` before it is drawn, so it can hold records that have no
 * row. A record reaches the modal only through `toForm`, which cuts it down to what the form can
 * take over. Nothing is handed back from the modal: it invalidates the documents query itself once
 * sending has settled, and the list follows from that.
 */
import { useRazoruzuTranslation } from '@/app/i18n';
import { DOCUMENT_TYPE_LABELS, DocumentSchema } from '@/identity-documents';
import { ownValue } from '@/kit/data';
import { useOwnModals } from '@/kit/modals';
import { Box, Text } from '@/kit/ui';
import { Button } from '@/ui/button';
import { DataPreviewContainer, DataPreviewHeader, DataPreviewValue } from '@/ui/data-preview';
import { Skeleton } from '@/ui/skeleton';
import { LoadingFailed } from '@/ui/status';
import { ContactSupportButton } from '../../ContactSupportButton';
import { useKycData } from '../record/useKycData';
import { STATUS_LOOKS, type PersonalDataDocument, withoutReplacedDrafts } from './documentRecords';
import { DocumentUploadModal } from './upload/DocumentUploadModal';
import { usePersonalDataDocuments } from './usePersonalDataDocuments';

/** The customer's identity documents, what became of them, and the way to add one. */
export function DocumentsScreen() {
  const { t } = useRazoruzuTranslation();
  const { data: documents, isLoading, isLoadingError, refetch } = usePersonalDataDocuments();
  // Changes only the hint and the title of the button here. The modal reads the same flag for
  // itself, so it is not passed on.
  const { documentSideMissing: isSideMissing } = useKycData();
  const openOwnModal = useOwnModals();
  // Called without a document, `document && toForm(document)` stays undefined and the form starts
  // from the modal's own defaults.
  const openUpload = (document?: PersonalDataDocument) =>
    openOwnModal('documentsModal', <DocumentUploadModal document={document && toForm(document)} />);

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
        {documents &&
          withoutReplacedDrafts(documents).map((document) => (
            <DocumentRow
              key={document.id}
              document={document}
              onAddPhoto={() => openUpload(document)}
            />
          ))}
        {documents?.length === 0 && <NoDocument />}
        {isSideMissing && (
          <Text className="text-md leading-5 text-card-foreground">
            {t('vm_common:account.accountStatus.list.document.otherSideHint')}
          </Text>
        )}
        <ContactSupportButton titleKey="vm_common:account.documents.contactSupportButtonLabel" />
      </DataPreviewContainer>
      <Button
        size="big"
        variant="outlineWhite"
        title={t(
          isSideMissing
            ? 'vm_common:account.accountStatus.list.document.otherSideAction'
            : 'vm_common:account.documents.modal.title',
        )}
        onPress={() => openUpload()}
        buttonStyle={{ alignSelf: 'flex-end' }}
        testID="personalDataDocumentsModalButton"
      />
    </Box>
  );
}

/** Keeps the placeholder's room, so that the button below does not move as the answer comes. */
function NoDocument() {
  // The caller tests the unfiltered answer for length 0, which is enough: a draft is dropped only
  // for a record with a higher id, so the record with the highest id stays and a list that is not
  // empty never filters down to nothing.
  return (
    <Box className="flex-row gap-4">
      <DataPreviewValue className="flex-1">-</DataPreviewValue>
      <DataPreviewValue className="flex-1">-</DataPreviewValue>
    </Box>
  );
}

interface DocumentRowProps {
  document: PersonalDataDocument;
  onAddPhoto: () => void;
}

function DocumentRow({ document, onAddPhoto }: DocumentRowProps) {
  const { t } = useRazoruzuTranslation();
  // `number` is optional in the answer, and the default keeps the word "undefined" out of the
  // row's text.
  const { type, number = '', status } = document;
  const { label, color } = STATUS_LOOKS[status];
  // The answer allows any string as the type, while labels exist for a fixed set. A type without a
  // label leaves its place blank and the number still shows.
  const typeKey = ownValue<string>(DOCUMENT_TYPE_LABELS, type);
  return (
    <Box className="flex-row items-center gap-4">
      <DataPreviewValue className="flex-1" testID="personalDataDocumentsName">
        {`${typeKey ? t(typeKey) : ''} ${number}`}
      </DataPreviewValue>
      <Box className="flex-1 items-start">
        <DataPreviewValue style={{ color }} testID="personalDataDocumentsStatus">
          {t(label)}
        </DataPreviewValue>
        {status === 'DRAFT' && (
          <Button
            variant="text"
            title={t('vm_common:account.documents.addPhoto')}
            onPress={onAddPhoto}
            buttonStyle={{ paddingHorizontal: 0 }}
          />
        )}
      </Box>
    </Box>
  );
}

/** The day is left out: the platform's way to write it is not the form's. */
function toForm({ type, number }: PersonalDataDocument) {
  // `safeParse` does not throw on a type the form doesn't know but leaves `documentType`
  // undefined, so the modal opens with no type chosen. The key is present even then, and as the
  // modal spreads this object over its defaults, it takes the place of the default type.
  const { data: documentType } = DocumentSchema.shape.documentType.safeParse(type);
  return { documentType, documentNumber: number ?? '' };
}
