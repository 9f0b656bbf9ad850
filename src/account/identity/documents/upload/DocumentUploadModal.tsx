import { zodResolver } from '@hookform/resolvers/zod';
import { useEffect } from 'react';
import { useForm } from 'react-hook-form';
import { useUserMutation } from '@/app/account';
import { useAuthStore } from '@/app/auth';
import { sendDocument, type UploadedDocument } from '@/identity-documents';
import { useCloseModal } from '@/kit/modals';
import { Stepper } from '@/kit/steps';
import { showToast } from '@/kit/toasts';
import { holdPhotos } from '../../camera/holdPhotos';
import { CameraStep } from './CameraStep';
import { ChoiceStep } from './ChoiceStep';
import { PersonalDataDocumentsSchema, type DocumentForm } from './documentForm';
import { FormStep } from './FormStep';

/** States a document and sends its scans, from files or from the camera. */
export function DocumentUploadModal({ onUploaded }: { onUploaded: () => void }) {
  const close = useCloseModal();
  const form: DocumentForm = useForm({
    resolver: zodResolver(PersonalDataDocumentsSchema),
    defaultValues: { documentNumber: '', expiryDate: '', documentFiles: [] },
  });
  const upload = useUserMutation({
    mutationKey: ['personalDataDocumentScans'],
    // The cache would keep the document for minutes.
    gcTime: 0,
    mutationFn: sendWithPhotos,
    onSuccess() {
      showToast.success('vm_common:account.documents.modal.success');
      close();
      onUploaded();
    },
  });
  useEffect(() => holdPhotos(), []);

  return (
    <Stepper
      steps={{
        FORM: <FormStep form={form} upload={upload} />,
        FILE_CHOICE: <ChoiceStep form={form} />,
        CAMERA: <CameraStep form={form} />,
      }}
    />
  );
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
