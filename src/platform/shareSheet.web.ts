import type * as Phone from './shareSheet';

export const openShareSheet: typeof Phone.openShareSheet = async (text) => {
  try {
    await navigator.share({ text });
  } catch (error) {
    // A browser reports a dismissed sheet as an error.
    if (!(error instanceof DOMException && error.name === 'AbortError')) throw error;
  }
};
