import type { ElementHandle, Locator, Page } from '@playwright/test';

/** What was done while the phone was busy. A text is the whole new text of its field. */
export type Waiting = { press: Locator } | { field: Locator; text: string } | { leave: Locator };

type Deed = { element: ElementHandle<HTMLElement>; text?: string; isLeft?: boolean };

/**
 * Hands over in one go what has waited: each handler runs, and only behind the last one does React
 * render. Two events of one `evaluate` would not do, as a browser's field renders after each key.
 */
export async function inOneGo(page: Page, ...waiting: Waiting[]) {
  await page.evaluate(handOver, await Promise.all(waiting.map(toDeed)));
}

async function toDeed(one: Waiting): Promise<Deed> {
  const locator = 'press' in one ? one.press : 'field' in one ? one.field : one.leave;
  const element = (await locator.elementHandle()) as Deed['element'];
  return { element, text: 'text' in one ? one.text : undefined, isLeft: 'leave' in one };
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
        const { set } = Object.getOwnPropertyDescriptor(HTMLInputElement.prototype, 'value')!;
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
