export { TutorialTypes } from './schemas';
export { useTutorialStore } from './store';
export { TutorialAutoOpener } from './TutorialAutoOpener';
export { useTutorial } from './useTutorials';
