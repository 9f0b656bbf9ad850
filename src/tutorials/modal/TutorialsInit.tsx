/*
 * Opens the tutorial modal for the fantasy and onboarding tutorials and draws nothing itself. Each
 * opener joins the request in the store with the server's enabled flag.
 */
import { useEffect } from 'react';
import { openModal } from '@/kit/modals';
import { type TutorialType, TutorialTypes } from '../schemas';
import { tutorialShouldOpenSelector, useTutorialStore } from '../store';
import { useTutorial } from '../useTutorials';
import { TutorialModal } from './TutorialModal';

/** Shows a tutorial whenever it is on and somebody has asked for it. */
export function TutorialsInit() {
  return (
    <>
      <Opener type={TutorialTypes.fantasy} />
      <Opener type={TutorialTypes.onboarding} />
    </>
  );
}

function Opener({ type }: { type: TutorialType }) {
  const { enabled } = useTutorial({ type });
  // The store hook stands to the left of && because on the right it could be skipped, which breaks
  // the order of hooks.
  const isDue = useTutorialStore(tutorialShouldOpenSelector(type)) && enabled;

  // Runs when isDue changes, so a standing request opens the modal once.
  useEffect(() => {
    if (isDue) openModal(`tutorial-modal-${type}`, <TutorialModal type={type} />);
  }, [isDue, type]);

  return null;
}
