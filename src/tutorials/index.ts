export { TutorialsInit } from './modal/TutorialsInit';
export { TutorialTypes, type TutorialType } from './schemas';
export { useTutorialStore } from './store';
export { TutorialAutoOpener } from './TutorialAutoOpener';
export { useTutorial, useTutorials } from './useTutorials';
