import type { Locator } from '@playwright/test';

/**
 * Taps near a button's edge, three or four times a second. The page itself does it: on a busy machine
 * a finger moved from outside would rest at times.
 */
export const goOnTapping = (button: Locator, times: number) =>
  button.evaluate(async (element, count) => {
    const { left, top } = element.getBoundingClientRect();
    const at = { bubbles: true, clientX: left + 12, clientY: top + 8 };
    for (let tap = 0; tap < count; tap++) {
      const target = document.elementFromPoint(at.clientX, at.clientY)!;
      target.dispatchEvent(new MouseEvent('mousedown', { ...at, buttons: 1 }));
      target.dispatchEvent(new MouseEvent('mouseup', at));
      target.dispatchEvent(new MouseEvent('click', at));
      await new Promise((resolve) => setTimeout(resolve, 280));
    }
  }, times);
