import { useEffect } from 'react';
import type { TutorialType } from './schemas';
import { tutorialIsDoneSelector, useTutorialStore } from './store';
import { useTutorial } from './useTutorials';

/**
 * Asks once for a tutorial that the customer has not completed. It waits for the server's answer,
 * since a new version in it withdraws an earlier request and undoes an earlier completion.
 */
export function TutorialAutoOpener({ type }: { type: TutorialType }) {
  const { enabled } = useTutorial({ type });

  useEffect(() => {
    const state = useTutorialStore.getState();
    if (enabled && !tutorialIsDoneSelector(type)(state)) state.setShouldOpen(type, true);
  }, [enabled, type]);

  return null;
}
