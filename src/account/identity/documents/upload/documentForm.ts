import type { UseFormReturn } from 'react-hook-form';
import { z } from 'zod';
import { DocumentFilesSchema, DocumentSchema } from '@/identity-documents';

export const PersonalDataDocumentsSchema = DocumentSchema.extend({
  documentFiles: DocumentFilesSchema,
});
type DocumentValues = z.infer<typeof PersonalDataDocumentsSchema>;

/** It stands above the steps, so what was entered survives every change of step. */
export type DocumentForm = UseFormReturn<DocumentValues, unknown, DocumentValues>;
