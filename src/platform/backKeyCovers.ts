type Handler = () => boolean;

/**
 * The rule about who gets the back key, over a way to listen that asks the newest handler first and
 * stops at one that answers true.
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
