import type { Locator } from '@playwright/test';

/** Where on the field the finger comes down, if not in its middle. */
type Tap = Parameters<Locator['tap']>[0];

/**
 * Types as a finger does: taps the field, then presses key by key. What the field already holds
 * stays, unless the field itself takes it away.
 */
export async function typeInto(field: Locator, text: string, tap?: Tap) {
  await tapField(field, tap);
  await field.pressSequentially(text);
}

/** Deletes what the customer typed before, key by key, and types anew. */
export async function typeAnew(field: Locator, text: string) {
  await tapField(field);
  await field.press('End');
  for (const _character of await field.inputValue()) await field.press('Backspace');
  await field.pressSequentially(text);
}

/** A field that proposes a number selects it, so that the next key replaces it. */
export const selectedText = (field: Locator) =>
  field.evaluate((element: HTMLInputElement) =>
    element.value.slice(element.selectionStart!, element.selectionEnd!),
  );

/** For keys that are pressed one by one afterwards. */
export async function tapField(field: Locator, tap?: Tap) {
  await field.tap(tap);
  // A field may select its text a moment after the tap. No finger is on the first key by then.
  await field.evaluate(() => new Promise((resolve) => setTimeout(resolve)));
}
