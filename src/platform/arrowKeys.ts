import type { ViewProps } from 'react-native';

/**
 * For a view that shows one of several pages: the arrow keys turn them while the focus is in it. The
 * phone's keys are a screen reader's actions.
 */
export const turnByArrowKeys: (turn: (pages: 1 | -1) => void) => ViewProps = () => ({});

/** For what the focus is to stop at although nobody can press it. Android would call it a button. */
export const KEYBOARD_STOP: ViewProps = {};
