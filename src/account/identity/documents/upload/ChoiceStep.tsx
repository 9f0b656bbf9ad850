/*
 * Offers two sources for the scans, which end in different places. Picked files are appended to
 * the form right here and lead back to FORM, while the camera is a further step that appends its
 * own photo. Picking nothing, a failed pick and a refused camera all leave the form and the step
 * as they are.
 */
import { useState } from 'react';
import { useRazoruzuTranslation } from '@/app/i18n';
import { DOCUMENT_FILE_TYPES, DOCUMENT_SIZE_B } from '@/identity-documents';
import { useOneAtATime } from '@/kit/hooks';
import { captureException } from '@/kit/reporting';
import { useStepper } from '@/kit/steps';
import { showToast } from '@/kit/toasts';
import { Box, Text } from '@/kit/ui';
import { mayUseCamera } from '@/platform/camera';
import { pickFiles } from '@/platform/filePicker';
import { openAppSettings } from '@/platform/links';
import { Button } from '@/ui/button';
import { Modal } from '@/ui/modal';
import { deleteUnheldPhotos } from '../../camera/holdPhotos';
import type { DocumentForm } from './documentForm';

/** Where the scan comes from: the phone's files or its camera. */
export function ChoiceStep({ form }: { form: DocumentForm }) {
  const { t } = useRazoruzuTranslation();
  const { goTo } = useStepper();
  const goBack = () => goTo('FORM');
  const [isPicking, setPicking] = useState(false);

  async function addPicked() {
    setPicking(true);
    try {
      const picked = await pickFiles(DOCUMENT_FILE_TYPES, { maxBytes: DOCUMENT_SIZE_B });
      // An empty pick is no error: the customer stays on this step and can choose again. The
      // `finally` below still runs and ends the button's loading state.
      if (picked.length === 0) return;
      // The form is read after the picker has answered, so the new files join whatever it holds by
      // then.
      form.setValue('documentFiles', [...form.getValues('documentFiles'), ...picked]);
      goTo('FORM');
    } catch (error) {
      // When picking fails, the form has not been touched yet, so telling the customer is enough
      // and nothing has to be undone.
      captureException(error, { tags: { type: '[useFiles]' } });
      showToast.error('vm_common:account.documents.errors.file');
    } finally {
      // Reached after a pick, an empty pick and a failure alike; otherwise the button would go on
      // loading.
      setPicking(false);
      // The modal may have gone meanwhile.
      deleteUnheldPhotos();
    }
  }

  async function openCamera() {
    // The step changes only once use of the camera is granted, so CAMERA is not entered just to be
    // left again.
    if (await mayUseCamera()) goTo('CAMERA');
    else showRefusedCamera();
  }
  const pick = useOneAtATime(addPicked);
  const photograph = useOneAtATime(openCamera);

  return (
    <Modal
      header={t('vm_common:account.documents.modal.title')}
      onBack={goBack}
      content={
        <Box className="gap-3">
          <Text className="leading-5.5 text-card-foreground">
            {t('vm_common:registrationForm.documentImages.dialog.subtitle')}
          </Text>
          <Button
            size="big"
            title={t('vm_common:registrationForm.documentImages.dialog.options.imagesFromPhone')}
            loading={isPicking}
            onPress={pick}
            testID="documents-upload-file"
          />
          <Button
            size="big"
            title={t('vm_common:registrationForm.documentImages.dialog.options.camera')}
            onPress={photograph}
            testID="documents-upload-camera"
          />
          <Button
            size="big"
            variant="text"
            title={t('vm_common:registrationForm.documentImages.dialog.cancel')}
            onPress={goBack}
          />
        </Box>
      }
    />
  );
}

function showRefusedCamera() {
  showToast.error('vm_common:registrationForm.documentImages.errorToasts.cameraUnauthorized', {
    links: {
      0: {
        text: 'vm_common:registrationForm.documentImages.errorToastAction.allowCamera',
        // Only opens the settings. Back in the app, the customer presses the camera button again,
        // and `mayUseCamera` is asked anew.
        callback: () => void openAppSettings(),
        hideOnPress: true,
      },
    },
  });
}
