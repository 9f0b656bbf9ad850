/*
 * Asks the account platform for the customer's documents as a query, under an exported key with
 * which the upload modals invalidate it after sending.
 */
import { askAccount, useUserQuery } from '@/app/account';
import { recordByRecord } from '@/kit/data';
import { PersonalDataDocumentsResponse } from './documentRecords';

export const PERSONAL_DATA_DOCUMENTS_KEY = 'personalDataDocuments';

export function usePersonalDataDocuments() {
  return useUserQuery({
    queryKey: [PERSONAL_DATA_DOCUMENTS_KEY],
    failureToast: 'once-loaded',
    queryFn: () => askAccount('/document/scans', recordByRecord(PersonalDataDocumentsResponse)),
  });
}
