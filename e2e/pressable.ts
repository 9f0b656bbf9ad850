export interface Target {
  name: string;
  x: number;
  y: number;
  isField: boolean;
}

/** Runs in the page: what a finger can reach now. */
export function findTargets(): Target[] {
  const roles = ['button', 'link', 'tab', 'switch', 'checkbox', 'radio'];
  const pressable = [
    'a[href], button, input, textarea, iframe, [tabindex="0"]',
    ...roles.map((role) => `[role=${role}]`),
  ].join();
  return [...document.querySelectorAll<HTMLElement>(pressable)].flatMap((element) => {
    if (element.matches(':disabled, [aria-disabled=true]')) return [];
    const { left, right, top, bottom } = element.getBoundingClientRect();
    const x = (Math.max(left, 0) + Math.min(right, innerWidth)) / 2;
    const y = (Math.max(top, 0) + Math.min(bottom, innerHeight)) / 2;
    if (document.elementFromPoint(x, y)?.closest(pressable) !== element) return [];
    const name =
      element.dataset.testid ?? element.ariaLabel ?? element.textContent?.trim().slice(0, 40);
    return [{ name: name || element.tagName, x, y, isField: element.matches('input, textarea') }];
  });
}

/** Runs in the page: what gets a tap there. A picture cannot be clicked by itself. */
export function findControl({ x, y }: Target) {
  let element = document.elementFromPoint(x, y);
  while (element && !(element instanceof HTMLElement)) element = element.parentElement;
  return element ?? document.body;
}

/** Runs in the page: what a press has changed has rendered. */
export const nextFrames = () =>
  new Promise<true>((resolve) => {
    setTimeout(() => requestAnimationFrame(() => resolve(true)), 60);
  });

interface Moment {
  shown: string;
  /** By its test id, like what is shown. */
  button?: string;
  /** By the page's own clock, which goes with the app's on a busy machine too. */
  afterMs?: number;
}

/** Runs in the page: whether a press would reach the button in the first frame that shows something. */
export async function isPressableAtOnce({ shown, button = shown, afterMs }: Moment) {
  const find = (testID: string) => document.querySelector(`[data-testid="${testID}"]`);
  while (!find(shown)) await new Promise(requestAnimationFrame);
  if (afterMs) await new Promise((resolve) => setTimeout(resolve, afterMs));
  const { left, right, top, bottom } = find(button)!.getBoundingClientRect();
  return find(button)!.contains(document.elementFromPoint((left + right) / 2, (top + bottom) / 2));
}
