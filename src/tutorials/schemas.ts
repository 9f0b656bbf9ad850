import { z } from 'zod';
import { listOf, optionalFields } from '@/kit/data';

export const TutorialTypes = {
  fantasy: 'fantasy',
  whatsNew: 'whatsNew',
  onboarding: 'onboarding',
} as const;
export type TutorialType = keyof typeof TutorialTypes;

/** The attachment is shown as a picture whatever its kind, so the kind is not kept. */
const TutorialPage = z.object({
  title: z.string(),
  description: z.string(),
  ...optionalFields({ attachmentSrc: z.string() }),
});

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
  version: z.number(),
  enabled: z.boolean(),
  firstPage: TutorialPage,
  lastPage: TutorialPage,
  steps: listOf(TutorialStep).transform((steps) => steps.sort((a, b) => a.order - b.order)),
});

export const TutorialsResponse = z
  .object(
    optionalFields({
      fantasy: TutorialResponse,
      whatsNew: TutorialResponse,
      onboarding: TutorialResponse,
    }),
  )
  .transform((tutorials) => ({ tutorials }));
