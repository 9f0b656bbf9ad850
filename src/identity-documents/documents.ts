/*
 * Holds the rules for an identity document and its scans, as schemas whose messages are
 * translation keys. The document's fields are checked one by one, the files as a list, and the
 * limits are exported so that other code can state the same ones. A file may be a phone's record
 * or a browser's File; the rules read just the type, name and size that both have.
 */
import { z } from 'zod';
import { CALENDAR_DATE, isDateValid } from './calendarDate';

export const DOCUMENT_MAX_LENGTH = 2;
const DOCUMENT_MAX_FILE_NAME_SIZE = 100;
const DOCUMENT_SIZE_MB = 15;
/**
 * 15 * 1024 * 1024 = 15,728,640 bytes; a file of exactly this size still passes.
 */
export const DOCUMENT_SIZE_B = DOCUMENT_SIZE_MB * 1024 * 1024;
export const DOCUMENT_FILE_TYPES = [
  'image/jpg',
  'image/jpeg',
  'image/png',
  'image/webp',
  'image/bmp',
  'application/pdf',
] as const;

/**
 * Both prefixes end in a dot, and the schemas append the error's name. Where a message needs a
 * number, it follows a "|" as name:value.
 */
const DOCUMENTS = 'vm_common:registrationForm.documents.errors.';
const FILES = 'vm_common:registrationForm.documentImages.errors.';
/**
 * Ten characters. A shorter text, an empty one included, first gets the message to fill the date
 * in; the rules on form and calendar come after it.
 */
const DATE_LENGTH = 'YYYY-MM-DD'.length;

export const DocumentTypeSchema = z.enum(
  ['id', 'passport', 'unspecified'],
  'vm_common:registrationForm.documentImages.cameraDialog.documentTypeChoice.title',
);

export const DOCUMENT_TYPE_LABELS = {
  id: 'vm_common:registrationForm.documents.options.ID',
  passport: 'vm_common:registrationForm.documents.options.passport',
};

/** What a customer states about an identity card or a passport. */
export const DocumentSchema = z.object({
  documentNumber: z.string().min(8, `${DOCUMENTS}fillDocumentNumber`),
  expiryDate: z
    .string()
    .min(DATE_LENGTH, `${DOCUMENTS}fillDocumentExpiryDate`)
    .refine((text) => !text || CALENDAR_DATE.test(text), `${DOCUMENTS}invalidStructure`)
    .refine((text) => isDateValid(text, { inPast: false }, new Date()), `${DOCUMENTS}isAfterToday`),
  documentType: DocumentTypeSchema.exclude(
    ['unspecified'],
    'vm_common:registrationForm.documentImages.cameraDialog.documentTypeChoice.title',
  ),
});

/** A file on the phone: where it lies, its MIME type, its name, its size in bytes. */
const DocumentFileMobile = z.object({
  uri: z.string(),
  type: z.string(),
  name: z.string(),
  size: z.number(),
});
type DocumentFileMobile = z.infer<typeof DocumentFileMobile>;

/** A file of the browser. */
const DocumentFileWebapp = z.instanceof(File);

/**
 * A browser's File has no uri, so it fails the first member and is taken by the second, which
 * passes the same object on.
 */
export const DocumentFile = z.union([DocumentFileMobile, DocumentFileWebapp]);
export type DocumentFile = z.infer<typeof DocumentFile>;

/** The rules concern the list as a whole, not one file. */
export const DocumentFilesSchema = z
  .array(DocumentFile)
  .refine((files) => files.every(({ type }) => isAcceptedType(type)), `${FILES}invalid`)
  .refine(
    (files) => files.length <= DOCUMENT_MAX_LENGTH,
    `${FILES}maxNumberOfFiles|maxNumberOfFiles:${DOCUMENT_MAX_LENGTH}`,
  )
  .refine(
    (files) => files.every(({ name }) => name.length <= DOCUMENT_MAX_FILE_NAME_SIZE),
    `${FILES}maxFileNameLength|maxFileNameSize:${DOCUMENT_MAX_FILE_NAME_SIZE}`,
  )
  .refine((files) => files.every(({ size }) => size <= DOCUMENT_SIZE_B), `${FILES}maxMbSize`);

/**
 * A document and its scans, apart from each other.
 * @public
 */
export const DocumentUploadSchema = z.strictObject({
  document: DocumentSchema,
  documentFiles: DocumentFilesSchema.default([]),
});

/**
 * Flat, unlike DocumentUploadSchema: the document's fields stand beside its files, as sendDocument
 * takes them.
 */
export type UploadedDocument = z.infer<typeof DocumentSchema> & { documentFiles: DocumentFile[] };

/**
 * Compares exactly, so "image/JPEG" would be refused. The list's own includes would not accept a
 * plain string as its argument.
 */
function isAcceptedType(type: string): boolean {
  return DOCUMENT_FILE_TYPES.some((accepted) => accepted === type);
}
