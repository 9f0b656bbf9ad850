import type { UseFormReturn } from 'react-hook-form';
import { DocumentFilesSchema, DocumentSchema, type UploadedDocument } from '@/identity-documents';

export const PersonalDataDocumentsSchema = DocumentSchema.extend({
  documentFiles: DocumentFilesSchema,
});

/** It stands above the steps, so what was entered survives every change of step. */
export type DocumentForm = UseFormReturn<UploadedDocument, unknown, UploadedDocument>;
