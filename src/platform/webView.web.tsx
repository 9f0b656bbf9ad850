// A browser lets us into inline pages and those of our own origin only. Any other page gets no
// script and no filter; it speaks with `parent.postMessage`. Of failed loads it tells only an error
// status of our own origin.
import { useImperativeHandle, useInsertionEffect, useLayoutEffect, useRef } from 'react';
import { toHtmlText } from './pageText';
import type * as Phone from './webView';

type PageWindow = Window & typeof globalThis;

const FILL = { position: 'absolute', width: '100%', height: '100%', border: 0 } as const;
const BLANK = 'about:blank';

export const PlatformWebView: typeof Phone.PlatformWebView = ({ ref, ...props }) => {
  const { src, title, autoplay, isPrivate, scrolls = true } = props;
  const frame = useRef<HTMLIFrameElement>(null);
  const latest = useRef(props);
  useInsertionEffect(() => {
    latest.current = props;
  });
  /**
   * Whether the frame showed another origin's page before this one. Links on such a page get past
   * `shouldLoad`, so the next page is checked when it has loaded.
   */
  const wasOutOfSight = useRef(false);

  useImperativeHandle(ref, () => ({
    run: (script) => reach(frame.current)?.eval(script),
    send: (message) => frame.current?.contentWindow?.postMessage(message, '*'),
  }));

  // In a layout effect, because a quick page can speak before the first paint.
  useLayoutEffect(() => {
    function hear({ source, data }: MessageEvent) {
      if (source === frame.current?.contentWindow && typeof data === 'string')
        latest.current.onText?.(data);
    }
    window.addEventListener('message', hear);
    return () => window.removeEventListener('message', hear);
  }, []);

  function onLoad() {
    const page = reach(frame.current);
    if (page?.location.href === BLANK) return;
    const shouldLoad = (url: string) => latest.current.shouldLoad?.(url) ?? true;
    const isUnasked = wasOutOfSight.current;
    wasOutOfSight.current = !page;

    if (page) {
      if (isUnasked && !shouldLoad(requestedAddress(page))) return page.location.replace(BLANK);
      const postMessage = (text: string) => latest.current.onText?.(text);
      Object.assign(page, { ReactNativeWebView: { postMessage } });
      if (props.shouldLoad) filterLoads(page, shouldLoad);
      if (props.script) page.eval(`(function () {\n${props.script};\n})();`);
    }
    props.onLoad?.();
    const status = page && statusOf(page);
    if (status && status >= 400) props.onHttpError?.(status);
    const url = page?.location.href ?? frame.current?.src;
    if (url) props.onChange?.(url);
  }

  const source = typeof src === 'string' ? { src } : { srcDoc: withBase(src) };
  return (
    <iframe
      // A new address in the same frame would become a step of the browser's history.
      key={source.src ?? source.srcDoc}
      ref={frame}
      {...(isPrivate && { credentialless: 'true' })}
      {...source}
      title={title}
      style={FILL}
      allow={autoplay ? 'autoplay' : undefined}
      scrolling={scrolls ? undefined : 'no'}
      onLoad={onLoad}
    />
  );
};

const reach = (frame: HTMLIFrameElement | null) =>
  (frame?.contentDocument?.defaultView ?? undefined) as PageWindow | undefined;

const requestOf = (page: PageWindow) =>
  page.performance.getEntriesByType('navigation')[0] as PerformanceNavigationTiming | undefined;

const statusOf = (page: PageWindow) => requestOf(page)?.responseStatus;

/** The address that was asked for: the page may have rewritten its own since. */
const requestedAddress = (page: PageWindow) => requestOf(page)?.name ?? page.location.href;

function withBase({ html, baseUrl }: { html: string; baseUrl?: string }) {
  if (!baseUrl) return html;
  return html.replace(
    /^\s*(<!doctype[^>]*>)?/i,
    (start) => `${start}<base href="${toHtmlText(baseUrl)}">`,
  );
}

function filterLoads(page: PageWindow, shouldLoad: (url: string) => boolean) {
  page.navigation.addEventListener('navigate', (event) => {
    if (!shouldLoad(event.destination.url)) event.preventDefault();
  });
  page.addEventListener('click', ({ target }) => {
    if (target instanceof page.Element) target.closest('a')?.removeAttribute('target');
  });
}
