import { zodResolver } from '@hookform/resolvers/zod';
import { useEffect } from 'react';
import { useForm } from 'react-hook-form';
import { useUserMutation } from '@/app/account';
import { useAuthStore } from '@/app/auth';
import { sendDocument, type UploadedDocument } from '@/identity-documents';
import { openModal, useCloseModal } from '@/kit/modals';
import { getQueryClient } from '@/kit/query';
import { Stepper } from '@/kit/steps';
import { showToast } from '@/kit/toasts';
import { holdPhotos } from '../../camera/holdPhotos';
import { refreshKycData, useKycData } from '../../record/useKycData';
import { PERSONAL_DATA_DOCUMENTS_KEY } from '../usePersonalDataDocuments';
import { CameraStep } from './CameraStep';
import { ChoiceStep } from './ChoiceStep';
import { PersonalDataDocumentsSchema, type DocumentForm } from './documentForm';
import { FormStep } from './FormStep';

interface DocumentUploadModalProps {
  /** What the customer has stated about it already. */
  document?: Partial<Omit<UploadedDocument, 'documentFiles'>>;
}

/** States a document and sends its scans, from files or from the camera. */
export function DocumentUploadModal({ document }: DocumentUploadModalProps) {
  const close = useCloseModal();
  const { documentSideMissing: isSideMissing } = useKycData();
  const form: DocumentForm = useForm({
    resolver: zodResolver(PersonalDataDocumentsSchema),
    defaultValues: {
      documentType: isSideMissing ? 'id' : undefined,
      documentNumber: '',
      expiryDate: '',
      ...document,
      documentFiles: [],
    },
  });
  const upload = useUserMutation({
    mutationKey: ['personalDataDocumentScans'],
    mutationFn: sendWithPhotos,
    onSuccess(_, sent) {
      if (sent.documentFiles.length > 0)
        showToast.success('vm_common:account.documents.modal.success');
      else askForPhoto(sent);
      close();
    },
    // Also after a failure: the platform may have taken the document, and only its answer is lost.
    onSettled() {
      void refreshKycData();
      void getQueryClient().invalidateQueries({ queryKey: [PERSONAL_DATA_DOCUMENTS_KEY] });
    },
  });
  useEffect(() => holdPhotos(), []);

  return (
    <Stepper
      steps={{
        FORM: <FormStep form={form} upload={upload} isSideMissing={isSideMissing} />,
        FILE_CHOICE: <ChoiceStep form={form} />,
        CAMERA: <CameraStep form={form} />,
      }}
    />
  );
}

/** Nobody checks a document without a photo. */
function askForPhoto({ documentFiles: _none, ...document }: UploadedDocument) {
  showToast.info('vm_common:account.documents.modal.successWithoutPhoto', {
    links: {
      0: {
        text: 'vm_common:account.documents.addPhoto',
        callback: () => openModal('documentsModal', <DocumentUploadModal document={document} />),
        hideOnPress: true,
      },
    },
  });
}

/** The customer may close the modal while the photos are still being read. */
async function sendWithPhotos(document: UploadedDocument) {
  const letGo = holdPhotos();
  const { user } = useAuthStore.getState();
  try {
    await sendDocument(document, { customerId: Number(user?.customerId) });
  } finally {
    letGo();
  }
}
