/*
 * Takes one photo and adds its file to the form, with `photo` deciding what the customer sees. The
 * camera stays mounted under the preview, so a retake only has to clear that state. Back undoes
 * one layer at a time: from the preview to the camera, and from the camera to FILE_CHOICE, where a
 * camera that is unavailable leads as well.
 */
import { useState } from 'react';
import { useRazoruzuTranslation } from '@/app/i18n';
import { useStepper } from '@/kit/steps';
import { Box } from '@/kit/ui';
import type { Photo } from '@/platform/camera';
import { deletePhoto } from '@/platform/photoFiles';
import { Modal } from '@/ui/modal';
import { DocumentCamera } from '../../camera/DocumentCamera';
import { PhotoPreview } from '../../camera/PhotoPreview';
import type { DocumentForm } from './documentForm';

/** The camera, and over it the photo that it has taken, until that is used or taken anew. */
export function CameraStep({ form }: { form: DocumentForm }) {
  const { t } = useRazoruzuTranslation();
  const { goTo } = useStepper();
  const goBack = () => goTo('FILE_CHOICE');
  const [photo, setPhoto] = useState<Photo>();

  function add({ file }: Photo) {
    // Appends to the files the form holds at this moment, so those from earlier rounds stay.
    form.setValue('documentFiles', [...form.getValues('documentFiles'), file]);
    goTo('FORM');
  }

  function retake({ uri }: Photo) {
    // A rejected photo never got into the form, so its file can go at once. A used one must stay
    // on disk until it is sent.
    deletePhoto(uri);
    setPhoto(undefined);
  }

  return (
    <Modal
      header={t('vm_common:account.documents.modal.title')}
      onBack={() => (photo ? retake(photo) : goBack())}
      snapPoint="100%"
      contentScrollEnabled={false}
      contentClassName="p-0"
      content={
        <Box className="grow">
          <DocumentCamera onPhoto={setPhoto} onUnavailable={goBack} />
          {photo && (
            <PhotoPreview photo={photo} onUse={() => add(photo)} onRetake={() => retake(photo)} />
          )}
        </Box>
      }
    />
  );
}
