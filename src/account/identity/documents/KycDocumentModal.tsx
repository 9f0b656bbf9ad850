import { getQueryClient } from '@/kit/query';
import { refreshKycData } from '../record/useKycData';
import { DocumentUploadModal } from './upload/DocumentUploadModal';
import { PERSONAL_DATA_DOCUMENTS_KEY } from './usePersonalDataDocuments';

/** Opened from the identity panel, whose record changes with the document. */
export function KycDocumentModal() {
  function refresh() {
    void refreshKycData();
    void getQueryClient().invalidateQueries({ queryKey: [PERSONAL_DATA_DOCUMENTS_KEY] });
  }
  return <DocumentUploadModal onUploaded={refresh} />;
}
