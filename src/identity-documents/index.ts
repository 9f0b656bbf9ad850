export { isDateValid } from './calendarDate';
export {
  DOCUMENT_FILE_TYPES,
  DOCUMENT_MAX_LENGTH,
  DOCUMENT_SIZE_B,
  DOCUMENT_TYPE_LABELS,
  DocumentFilesSchema,
  DocumentSchema,
  DocumentTypeSchema,
  type DocumentFile,
  type UploadedDocument,
} from './documents';
export { documentRequest, sendDocument } from './sendDocument';
