/**
 * Holds read-only texts that identify the tutorial's controls, all beginning with "tutorial-".
 */
export const tutorialTestProps = {
  close: 'tutorial-close',
  end: 'tutorial-end',
  skip: 'tutorial-skip',
  start: 'tutorial-start',
  another: 'tutorial-another-time',
} as const;
