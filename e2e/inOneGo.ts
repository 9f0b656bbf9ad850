import type { ElementHandle, Locator, Page } from '@playwright/test';

type Control = Locator | ElementHandle<HTMLElement>;

/** What was done while the phone was busy. A text is the whole new text of its field. */
export type Waiting = { press: Control } | { field: Control; text: string } | { leave: Control };

type Deed = { element: ElementHandle<HTMLElement>; text?: string; isLeft?: boolean };

/**
 * Hands over in one go what has waited: each handler runs, and only behind the last one does React
 * render. Two events of one `evaluate` would not do, as a browser's field renders after each key.
 */
export async function inOneGo(page: Page, ...waiting: Waiting[]) {
  await page.evaluate(handOver, await Promise.all(waiting.map(toDeed)));
}

async function toDeed(one: Waiting): Promise<Deed> {
  const control = 'press' in one ? one.press : 'field' in one ? one.field : one.leave;
  const element = 'elementHandle' in control ? await control.elementHandle() : control;
  return {
    element: element as Deed['element'],
    text: 'text' in one ? one.text : undefined,
    isLeft: 'leave' in one,
  };
}

/** Runs in the page. React renders behind the outermost event, so all others come within its handler. */
function handOver(deeds: { element: HTMLElement; text?: string; isLeft?: boolean }[]) {
  const propsOf = (element: Element) => {
    const key = Object.keys(element).find((name) => name.startsWith('__reactProps$'));
    return key && (element as unknown as Record<string, { onClick?: () => void }>)[key];
  };
  const outer = [...document.querySelectorAll<HTMLElement>('#root *')].find(propsOf)!;
  const props = propsOf(outer) as { onClick?: () => void };
  const { onClick } = props;
  props.onClick = () => {
    for (const { element, text, isLeft } of deeds) {
      if (text !== undefined) {
        const { set } = Object.getOwnPropertyDescriptor(Object.getPrototypeOf(element), 'value')!;
        set!.call(element, text);
        element.dispatchEvent(new Event('input', { bubbles: true }));
      } else if (isLeft) element.blur();
      else element.click();
    }
  };
  try {
    outer.click();
  } finally {
    props.onClick = onClick;
  }
}
