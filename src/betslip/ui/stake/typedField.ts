import { type BetSlipState, useBetSlipStore } from '@/betslip/model';
import { debounce } from '@/kit/debounce';
import { createStore } from '@/kit/state';

const TYPING_PAUSE_MS = 300;

interface Binding {
  stored: (slip: BetSlipState) => string;
  isSame: (typed: string, stored: string) => boolean;
  write: (text: string) => void;
}

export type TypedField = ReturnType<typeof createTypedField>;

/** Carries a field's text to the slip after a pause, and knows what the slip has not got yet. */
export function createTypedField({ stored, isSame, write }: Binding) {
  // An emptied field stays here as "": the slip ignores it, but nothing may be placed on it.
  const pending = createStore<{ text?: string; revision: number }>(() => ({ revision: 0 }));
  const writeLater = debounce(write, TYPING_PAUSE_MS);

  function forget() {
    writeLater.cancel();
    pending.setState({ text: undefined });
  }

  return {
    read: () => pending.getState().text,
    subscribe: (listener: () => void) => pending.subscribe(listener),
    flush: () => writeLater.flush(),
    type(text: string) {
      if (isSame(text, stored(useBetSlipStore.getState()))) return forget();
      pending.setState({ text });
      writeLater(text);
    },
    /**
     * Writes a value at once, in place of what is being typed. The new revision makes the field
     * show it even if its value stays the same.
     */
    set(text: string) {
      forget();
      pending.setState(({ revision }) => ({ revision: revision + 1 }));
      write(text);
    },
    revision: () => pending.getState().revision,
    /** For as long as the field is on screen. A new value in the slip replaces what was typed. */
    watch() {
      const stop = useBetSlipStore.subscribe(stored, forget);
      return () => {
        stop();
        forget();
      };
    },
  };
}
