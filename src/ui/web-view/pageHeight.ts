import { toScriptValue } from '@/platform/pageText';
import type { PageMessage } from './bridge';

export const HEIGHT_MESSAGE = 'rn_height';

export function heightOf({ height }: PageMessage): number | undefined {
  return typeof height === 'number' && Number.isFinite(height) && height >= 0 ? height : undefined;
}

/** A script that reports the height of an element, or else of the body: now and at each change. */
export const heightObserverScript = (selector: string) => `
  if (!window.isHeightObserved) {
    window.isHeightObserved = true;
    const element = document.querySelector(${toScriptValue(selector)}) || document.body;
    let reported;
    const report = () => {
      const height = Math.ceil(element.getBoundingClientRect().height);
      if (height <= 0 || height === reported) return;
      reported = height;
      window.ReactNativeWebView.postMessage(JSON.stringify({ type: '${HEIGHT_MESSAGE}', height }));
    };
    new ResizeObserver(report).observe(element);
    report();
  }`;

/** A page that is as high as its view could never say that it needs more, or less. */
export const OWN_HEIGHT_SCRIPT = `
  for (const element of [document.documentElement, document.body]) {
    element.style.setProperty('height', 'auto', 'important');
    element.style.setProperty('min-height', '0', 'important');
  }
  ${heightObserverScript('html')}`;
