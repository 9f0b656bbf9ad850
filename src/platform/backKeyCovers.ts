type Handler = () => boolean;

/**
 * Decides who gets the back key. `listen` must ask the newest handler first, and stop at one that
 * returns true.
 */
export function withCovers(listen: (handler: Handler) => () => void) {
  let covers = 0;

  return {
    /** The newest handler is asked first; one that answers true has used the press up. */
    onBackKey: (handler: Handler) => listen(() => covers === 0 && handler()),

    /** For what covers the whole app: nothing beneath gets the key, not even what listens later. */
    coverBackKey(handler: () => void) {
      covers++;
      const stopListening = listen(() => {
        handler();
        return true;
      });
      return () => {
        covers--;
        stopListening();
      };
    },
  };
}
