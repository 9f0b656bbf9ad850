import { z } from 'zod';

/** The content server's list: by container, the address of its PDF file. */
export const S3ConfigSchema = z.record(z.string(), z.string());
export type PdfUrls = z.infer<typeof S3ConfigSchema>;

const Kind = z.enum(['OPTIONAL', 'REQUIRED']);
const Common = z.object({ definitionId: z.number(), isAccepted: z.boolean().default(false) });

/** The public and the personal call name the same members differently. */
export const RegulationSchema = z.union([
  Common.extend({ name: z.string(), type: Kind, container: z.string() }),
  Common.extend({
    definitionName: z.string(),
    definitionType: Kind,
    definitionContainerName: z.string(),
  }).transform(({ definitionName, definitionType, definitionContainerName, ...common }) => ({
    ...common,
    name: definitionName,
    type: definitionType,
    container: definitionContainerName,
  })),
]);

/** By container, its definitions: at least one. The first is in force, so an odd one costs them all. */
export const RegulationsResponseSchema = z.record(
  z.string(),
  z.tuple([RegulationSchema], RegulationSchema),
);
export type RegulationsResponse = z.infer<typeof RegulationsResponseSchema>;

/** A box that must be ticked. */
export const RegulationsAcceptedSchema = z
  .boolean()
  .refine(Boolean, 'vm_common:registrationForm.termsAndConditions.errors.required');

export const RegulationsFormSchema = z.object({ accepted: RegulationsAcceptedSchema });
