import { z } from 'zod';
import { optionalFields } from '@/kit/data';
import { Colors } from '@/ui/theme';

/** The customer's documents as the account platform holds them, in its order. */
export const PersonalDataDocumentsResponse = z.array(
  z.object({
    id: z.number(),
    type: z.string(),
    ...optionalFields({ number: z.string(), expiryDate: z.number() }),
    status: z.enum(['APPROVED', 'NEW', 'EXPIRED', 'REJECTED', 'DRAFT']),
  }),
);
export type PersonalDataDocument = z.infer<typeof PersonalDataDocumentsResponse>[number];

/**
 * Without those that were stated without a photo, once a later one of their type has a photo or
 * states the same: the platform keeps them all.
 */
export function withoutReplacedDrafts(documents: PersonalDataDocument[]) {
  return documents.filter(
    ({ id, type, status, number }) =>
      status !== 'DRAFT' ||
      !documents.some(
        (other) =>
          other.id > id &&
          other.type === type &&
          (other.status !== 'DRAFT' || other.number === number),
      ),
  );
}

interface StatusLook {
  label: string;
  color: string;
}

const { confirmation2, warning2, dangerousText } = Colors.status;

export const STATUS_LOOKS: Record<PersonalDataDocument['status'], StatusLook> = {
  APPROVED: { label: 'vm_common:account.documents.documentStatus.verified', color: confirmation2 },
  NEW: { label: 'vm_common:account.documents.documentStatus.unverified', color: warning2 },
  EXPIRED: { label: 'vm_common:account.documents.documentStatus.expired', color: dangerousText },
  REJECTED: { label: 'vm_common:account.documents.documentStatus.rejected', color: dangerousText },
  DRAFT: { label: 'vm_common:account.documents.documentStatus.draft', color: warning2 },
};
