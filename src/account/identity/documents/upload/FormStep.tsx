/*
 * Draws the form's fields, the chosen files and the save button, all working on the one `form`
 * passed in. The fields write through `control` and the file list through `setValue`, while
 * `useWatch` brings the files and the type back for drawing. On save, `handleSubmit` runs the
 * schema and calls `upload.mutateAsync` only with values that pass. What follows a success or a
 * failure is settled by the owner of `upload`, not here. While it is pending, files can be neither
 * added nor removed.
 */
import { useWatch } from 'react-hook-form';
import { useRazoruzuTranslation } from '@/app/i18n';
import {
  DOCUMENT_MAX_LENGTH,
  DOCUMENT_TYPE_LABELS,
  DocumentFilesSchema,
  type UploadedDocument,
} from '@/identity-documents';
import { useOneAtATime } from '@/kit/hooks';
import { useStepper } from '@/kit/steps';
import { Box, Text } from '@/kit/ui';
import { INPUT_MASKS } from '@/session/validation';
import { Button } from '@/ui/button';
import { FormCalendarAddon, FormHelperText, FormRadioGroup, FormTextField } from '@/ui/form';
import { Modal } from '@/ui/modal';
import type { DocumentForm } from './documentForm';
import { FormDocumentsList } from './FormDocumentsList';

/**
 * `upload` asks for just the two members of the mutation that are used here, so the step does not
 * depend on how sending is done.
 */
interface FormStepProps {
  form: DocumentForm;
  upload: { isPending: boolean; mutateAsync: (document: UploadedDocument) => Promise<unknown> };
  /** Of an identity card whose other side is approved. */
  isSideMissing?: boolean;
}

export function FormStep({ form, upload, isSideMissing }: FormStepProps) {
  const { t } = useRazoruzuTranslation();
  const { goTo } = useStepper();
  const { control, handleSubmit, setValue } = form;
  // Watching these two draws the step again when files come or go or the type changes. `type` is
  // undefined until one is chosen, and the hint about the sides shows then too, because it is
  // hidden for 'passport' alone.
  const [files, type] = useWatch({ control, name: ['documentFiles', 'documentType'] });
  // Said as soon as they are chosen: they cannot be mended here, only taken out.
  const filesFault = DocumentFilesSchema.safeParse(files).error?.issues[0]?.message;
  // `handleSubmit(...)` only builds the handler, hence the second pair of brackets that runs it.
  // Its promise lasts until `mutateAsync` has settled, so the guard around it spans the whole
  // sending and not just the press.
  const submit = useOneAtATime(() => handleSubmit((values) => upload.mutateAsync(values))());

  return (
    <Modal
      header={t('vm_common:account.documents.modal.title')}
      content={
        <Box className="gap-2">
          <FormRadioGroup
            control={control}
            name="documentType"
            options={DOCUMENT_TYPES}
            inline
            testID="personalDataDocumentsModalRadio"
          />
          <FormTextField
            control={control}
            name="documentNumber"
            label="vm_common:account.documents.modal.documentNumber"
            autoCapitalize="characters"
            isBottomSheet
            testID="personalDataDocumentsModalDocumentNumber"
          />
          <FormTextField
            control={control}
            name="expiryDate"
            label="vm_common:registrationForm.documents.documentExpiryDate.label"
            placeholder="vm_common:registrationForm.documents.documentExpiryDate.format"
            keyboardType="number-pad"
            mask={INPUT_MASKS.DATE_RRRRMMDD}
            withMaskedValue
            addonAfter={<FormCalendarAddon />}
            isBottomSheet
            testID="personalDataDocumentsModalDocumentExpiryDate"
          />
          {type !== 'passport' && (
            <Text className="text-md leading-5 text-card-foreground">
              {t(`vm_common:account.documents.modal.${isSideMissing ? 'otherSide' : 'bothSides'}`)}
            </Text>
          )}
          <FormDocumentsList
            files={files}
            disabled={upload.isPending}
            onChange={(changed) => setValue('documentFiles', changed)}
          />
          <FormHelperText message={filesFault} testID="personalDataDocumentsModalFiles" />
          <Button
            size="big"
            variant="outlineWhite"
            title={t('vm_common:registrationForm.documentImages.placeholder')}
            disabled={upload.isPending || files.length >= DOCUMENT_MAX_LENGTH}
            onPress={() => goTo('FILE_CHOICE')}
          />
        </Box>
      }
      actionButtons={
        <Button
          size="big"
          title={t('vm_common:account.documents.modal.save')}
          loading={upload.isPending}
          onPress={submit}
          testID="personalDataDocumentsModalSubmit"
        />
      }
    />
  );
}

/**
 * The keys have to match the values used elsewhere: 'passport' hides the hint above, and 'id' is
 * what the modal presets when a side is missing. Standing below the component is fine, as it is
 * read only while rendering, when the module has been evaluated.
 */
const DOCUMENT_TYPES = {
  id: {
    label: DOCUMENT_TYPE_LABELS.id,
    testID: 'personalDataDocumentsModalRadioId',
  },
  passport: {
    label: DOCUMENT_TYPE_LABELS.passport,
    testID: 'personalDataDocumentsModalRadioPassport',
  },
};
