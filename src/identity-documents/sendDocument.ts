import { UserApiClient } from '@/app/account';
import type { DocumentFile, UploadedDocument } from './documents';

const ANSWER_TIMEOUT_MS = 30_000;
/** 100 kB/s: a weak mobile line. */
const SLOWEST_BYTES_PER_MS = 100;

interface Sender {
  customerId: number;
  /** Of a sign-up, whose session is not stored yet; otherwise the client's own goes along. */
  headers?: Record<string, string>;
}

/** Resolves once the account platform has taken the document. */
export function sendDocument(document: UploadedDocument, sender: Sender) {
  return UserApiClient.request(documentRequest(document, sender));
}

export function documentRequest(document: UploadedDocument, { customerId, headers }: Sender) {
  const bytes = document.documentFiles.reduce((sum, { size }) => sum + size, 0);
  return {
    method: 'post',
    url: '/document/scans',
    data: getDocumentsUploadFormData(document),
    params: { customerId },
    timeout: ANSWER_TIMEOUT_MS + bytes / SLOWEST_BYTES_PER_MS,
    // In place of the client's JSON, which would turn the form into text. The platform writes its
    // own header over this one, with the boundary.
    headers: { ...headers, 'Content-Type': 'multipart/form-data' },
  };
}

/** On the phone a file is the record of where it lies: the platform reads it as it sends. */
function getDocumentsUploadFormData(document: UploadedDocument): FormData {
  const form = new FormData();
  form.append('documentType', document.documentType);
  form.append('documentNumber', document.documentNumber);
  form.append('expiryDate', document.expiryDate);
  document.documentFiles.forEach((file, index) => appendFile(form, `file${index + 1}`, file));
  return form;
}

function appendFile(form: FormData, name: string, file: DocumentFile) {
  form.append(name, file as Blob);
}
