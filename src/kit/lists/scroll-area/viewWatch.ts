import { debounce } from '../../debounce';

/** A burst of rows that register while a list renders costs one check. */
const CHECK_DELAY_MS = 10;

/** A view with a margin is measured again once this share of it has been scrolled. */
const MARGIN_SLACK = 1 / 4;

export interface WatchEntry {
  view: {
    measureInWindow(report: (x: number, y: number, width: number, height: number) => void): void;
  };
  /** Called at every measurement, whether the answer has changed or not. */
  onChange: (isVisible: boolean) => void;
  /** Stop watching once the view has been seen. */
  once?: boolean;
  /** How far above and below the window the view still counts as seen. */
  margin?: number;
}

export type ViewWatch = ReturnType<typeof createViewWatch>;

/** Tells registered views whether they are inside the window. */
export function createViewWatch(getWindowHeight: () => number) {
  const entries = new Map<string, WatchEntry & { scrolled: number }>();
  const askForCheck = debounce(() => check(), CHECK_DELAY_MS);
  let lastId = 0;

  /** Without a distance it was no scroll, so every view may have moved and is measured. */
  function check(distance = Infinity) {
    const windowHeight = getWindowHeight();
    for (const [id, entry] of entries) {
      const { view, onChange, once, margin = 0 } = entry;
      entry.scrolled += distance;
      if (entry.scrolled < margin * MARGIN_SLACK) continue;
      entry.scrolled = 0;
      view.measureInWindow((_x, y, _width, height) => {
        if (!entries.has(id)) return;
        const isVisible = y < windowHeight + margin && y + height > -margin;
        if (isVisible && once) removeFromWatch(id);
        onChange(isVisible);
      });
    }
  }

  function addToWatch(entry: WatchEntry): string {
    const id = String(++lastId);
    entries.set(id, { ...entry, scrolled: 0 });
    askForCheck();
    return id;
  }

  function removeFromWatch(id: string) {
    entries.delete(id);
    if (entries.size > 0) askForCheck();
    else askForCheck.cancel();
  }

  return { check, addToWatch, removeFromWatch };
}
