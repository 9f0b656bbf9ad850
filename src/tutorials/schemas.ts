import { z } from 'zod';
import { listOf } from '@/kit/data';

export const TutorialTypes = {
  fantasy: 'fantasy',
  whatsNew: 'whatsNew',
  onboarding: 'onboarding',
} as const;
export type TutorialType = keyof typeof TutorialTypes;

/** The attachment is shown as a picture whatever its kind, so the kind is not kept. */
const TutorialPage = z
  .object({
    title: z.string(),
    description: z.string(),
    attachment: z.enum(['picture', 'video']).nullish(),
    attachmentSrc: z.string().nullish(),
  })
  .transform(({ title, description, attachmentSrc }) => ({ title, description, attachmentSrc }));

export type TutorialPage = z.infer<typeof TutorialPage>;

/** One video, with an address for narrow, middling and wide windows. */
const TutorialStep = z.object({
  low: z.string().nullable(),
  medium: z.string().nullable(),
  high: z.string().nullable(),
  order: z.number(),
});
export type TutorialStep = z.infer<typeof TutorialStep>;

const TutorialResponse = z.object({
  id: z.number(),
  version: z.number(),
  enabled: z.boolean(),
  firstPage: TutorialPage,
  lastPage: TutorialPage,
  steps: listOf(TutorialStep).transform((steps) => steps.sort((a, b) => a.order - b.order)),
});

export const TutorialsResponse = z
  .object({
    fantasy: TutorialResponse.nullable(),
    whatsNew: TutorialResponse.nullable(),
    onboarding: TutorialResponse.nullable(),
  })
  .transform((tutorials) => ({ tutorials }));
