/*
 * Passes screen names, user ids and pauses on to Clarity, whose package loads with the first call
 * of any method. Except for `initialize`, what the SDK returns is dropped, so callers cannot wait
 * for it.
 */
import type * as Clarity from '@microsoft/react-native-clarity';

interface SessionRecording {
  initialize(projectId: string): void;
  setScreenName(name: string | null): void;
  setUserId(id: string): void;
  pause(): void;
  resume(): void;
}

// Loaded at first use: without a project id that never comes.
const sdk = (): typeof Clarity => require('@microsoft/react-native-clarity');

export const sessionRecording: SessionRecording = {
  initialize: (projectId) => sdk().initialize(projectId, { logLevel: sdk().LogLevel.Verbose }),
  setScreenName: (name) => void sdk().setCurrentScreenName(name),
  setUserId: (id) => void sdk().setCustomUserId(id),
  pause: () => void sdk().pause(),
  resume: () => void sdk().resume(),
};
