import type { Locator } from '@playwright/test';

/**
 * Types as a finger does: taps the field, then presses key by key, so what the field already holds
 * stays unless the field itself takes it away. `fill` replaces it, and is for what is pasted or
 * filled in by the phone.
 */
export async function typeInto(
  field: Locator,
  text: string,
  tap?: { position: { x: number; y: number } },
) {
  await field.click(tap);
  // A field may select its text a moment after the tap. No finger is on the first key by then.
  await field.evaluate(() => new Promise((resolve) => setTimeout(resolve)));
  await field.pressSequentially(text);
}

/** Deletes what the customer typed before, then types anew. */
export async function typeAnew(field: Locator, text: string) {
  await field.click();
  await field.press('ControlOrMeta+a');
  await field.press('Backspace');
  await field.pressSequentially(text);
}
