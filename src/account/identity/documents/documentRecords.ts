import { z } from 'zod';

/** The customer's documents as the account platform holds them, in its order. */
export const PersonalDataDocumentsResponse = z.array(
  z.object({
    id: z.number(),
    type: z.string(),
    number: z.string().optional(),
    expiryDate: z.number().optional(),
    status: z.enum(['APPROVED', 'NEW', 'EXPIRED', 'REJECTED', 'DRAFT']),
  }),
);
export type PersonalDataDocument = z.infer<typeof PersonalDataDocumentsResponse>[number];

export const STATUS_LABELS: Record<PersonalDataDocument['status'], string> = {
  APPROVED: 'vm_common:account.documents.documentStatus.verified',
  NEW: 'vm_common:account.documents.documentStatus.unverified',
  EXPIRED: 'vm_common:account.documents.documentStatus.expired',
  REJECTED: 'vm_common:account.documents.documentStatus.rejected',
  DRAFT: 'vm_common:account.documents.documentStatus.draft',
};
