interface TagManager {
  start(containerId: string): void;
}

// The tag manager has no package for React Native, so a phone starts nothing yet. Its SDK is
// called from here.
export const tagManager: TagManager = { start() {} };
