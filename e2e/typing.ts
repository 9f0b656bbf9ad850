import type { Locator } from '@playwright/test';

type Tap = { position: { x: number; y: number } };

/**
 * Types as a finger does: taps the field, then presses key by key, so what the field already holds
 * stays unless the field itself takes it away. `fill` replaces it, and is for what is pasted or
 * filled in by the phone.
 */
export async function typeInto(field: Locator, text: string, tap?: Tap) {
  await tapField(field, tap);
  await field.pressSequentially(text);
}

/** Deletes what the customer typed before, then types anew. */
export async function typeAnew(field: Locator, text: string) {
  await tapField(field);
  await field.press('ControlOrMeta+a');
  await field.press('Backspace');
  await field.pressSequentially(text);
}

/** A field that proposes a number selects it, so that the next key replaces it. */
export const selectedText = (field: Locator) =>
  field.evaluate((element: HTMLInputElement) =>
    element.value.slice(element.selectionStart!, element.selectionEnd!),
  );

/** A field may select its text a moment after the tap. No finger is on the first key by then. */
async function tapField(field: Locator, tap?: Tap) {
  await field.click(tap);
  await field.evaluate(() => new Promise((resolve) => setTimeout(resolve)));
}
