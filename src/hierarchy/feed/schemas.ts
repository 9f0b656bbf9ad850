import { z } from 'zod';
import { DEFAULT_LANGUAGE, getLanguage } from '@/app/i18n';
import { listOf } from '@/kit/data';
import { SportHierarchyNodeSchema } from '../tree/node';

export const SportHierarchyQuestions = {
  prematch: 'Q_PREMATCH_HIERARCHY',
  live: 'Q_LIVE_HIERARCHY',
  virtual: 'Q_VIRTUAL_PREMATCH_HIERARCHY',
} as const;

const SportHierarchyNameSchema = z
  .object({ name: z.string(), localizedName: z.record(z.string(), z.string().nullable()) })
  .transform(
    ({ name, localizedName }) =>
      (localizedName[getLanguage()] ?? localizedName[DEFAULT_LANGUAGE]) || name,
  );

const SportHierarchyItemSchema = SportHierarchyNodeSchema.extend({
  name: SportHierarchyNameSchema,
});

export const SetReply = z.object({
  path: z.string(),
  items: listOf(SportHierarchyItemSchema, { mustKeepSome: true }),
});
export const ActivateReply = z.object({ path: z.string(), item: SportHierarchyItemSchema });
export const DeactivateReply = z.object({ path: z.string() });
