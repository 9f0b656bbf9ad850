import { z } from 'zod';
import { createPersistedStore } from '@/kit/state';
import type { TutorialType } from './schemas';

interface TutorialProgress {
  /** Somebody has asked for the tutorial to open now. */
  shouldOpen: boolean;
  /** The customer has completed this version. */
  done: boolean;
  /** The latest version that the server has named. */
  version: number;
}

interface TutorialState extends Record<TutorialType, TutorialProgress> {
  setShouldOpen: (type: TutorialType, shouldOpen: boolean) => void;
  setCompletedTutorial: (type: TutorialType, done: boolean) => void;
  /** A higher version has to be completed anew. */
  setLatestTutorialVersion: (type: TutorialType, version: number) => void;
}

const UNSEEN: TutorialProgress = { shouldOpen: false, done: false, version: -1 };

/** A tutorial that was open when the app stopped does not open again by itself. */
const SavedProgress = z
  .object({ done: z.boolean(), version: z.number() })
  .transform((saved) => ({ ...saved, shouldOpen: false }))
  .default(UNSEEN);

export const useTutorialStore = createPersistedStore<TutorialState>(
  {
    name: 'tutorial',
    mayBeOld: true,
    schema: z.object({
      fantasy: SavedProgress,
      whatsNew: SavedProgress,
      onboarding: SavedProgress,
    }),
    pick: ({ fantasy, whatsNew, onboarding }) => ({ fantasy, whatsNew, onboarding }),
  },
  (set, get) => {
    const change = (type: TutorialType, fields: Partial<TutorialProgress>) =>
      set((state) => ({ [type]: { ...state[type], ...fields } }));

    return {
      fantasy: UNSEEN,
      whatsNew: UNSEEN,
      onboarding: UNSEEN,
      setShouldOpen: (type, shouldOpen) => change(type, { shouldOpen }),
      setCompletedTutorial: (type, done) => change(type, { done, shouldOpen: false }),
      setLatestTutorialVersion(type, version) {
        if (version > get()[type].version) change(type, { ...UNSEEN, version });
      },
    };
  },
);

export const tutorialIsDoneSelector = (type: TutorialType) => (state: TutorialState) =>
  state[type].done;

export const tutorialShouldOpenSelector = (type: TutorialType) => (state: TutorialState) =>
  state[type].shouldOpen;
