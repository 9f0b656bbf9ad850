import { z } from 'zod';
import { optionalFields, recordOf } from '@/kit/data';

/** The content server's list: by container, the address of its PDF file. */
export const S3ConfigSchema = z.record(z.string(), z.string());
export type PdfUrls = z.infer<typeof S3ConfigSchema>;

const Kind = z.enum(['OPTIONAL', 'REQUIRED']);

/** The public and the personal call name the same members differently. */
const RegulationSchema = z
  .object({
    definitionId: z.number(),
    ...optionalFields({
      isAccepted: z.boolean(),
      name: z.string(),
      definitionName: z.string(),
      type: Kind,
      definitionType: Kind,
    }),
  })
  .transform(({ definitionId, isAccepted = false, ...definition }) => ({
    definitionId,
    isAccepted,
    name: definition.name ?? definition.definitionName ?? '',
    type: definition.type ?? definition.definitionType,
  }));

/** By container, its definitions: at least one. The first is in force, and the only one that is read. */
export const RegulationsResponseSchema = recordOf(z.tuple([RegulationSchema], z.unknown()), {
  mustKeepSome: true,
});
export type RegulationsResponse = z.infer<typeof RegulationsResponseSchema>;

/** A box that must be ticked. */
export const RegulationsAcceptedSchema = z
  .boolean()
  .refine(Boolean, 'vm_common:registrationForm.termsAndConditions.errors.required');

export const RegulationsFormSchema = z.object({ accepted: RegulationsAcceptedSchema });
