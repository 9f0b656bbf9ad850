import { captureException } from '@/kit/reporting';
import { openAddress } from '@/platform/links';
import { Colors } from '@/ui/theme';
import { WebView } from '@/ui/web-view';
import { decideMessageLink } from './messageLinks';

/**
 * A message's own look lies over this one, which makes plain text readable. Only the web view's
 * scripts run, for its height: in a browser those of a message would have the customer's session.
 */
const toPage = (html: string) => `<!doctype html>
<meta charset="utf-8">
<meta http-equiv="Content-Security-Policy" content="script-src 'unsafe-eval'">
<meta name="viewport" content="width=device-width, initial-scale=1, maximum-scale=1">
<style>
  body { margin: 0; background: ${Colors.dark600}; color: ${Colors.white}; overflow-wrap: anywhere;
    font: 14px/20px Inter, sans-serif }
  a { color: ${Colors.brandYellow} }
  img, table { max-width: 100% }
</style>
${html}`;

interface ExternalHTMLProps {
  html: string;
  /** For a screen reader. */
  title: string;
  /**
   * The address that the text counts as coming from, against which its relative links are resolved.
   */
  baseUrl?: string;
  /** Beginnings of further addresses that load inside the text. */
  allowedPrefixes?: readonly string[];
}

/** What the operator writes in HTML. Its links open outside the app. */
export function ExternalHTML({ html, title, baseUrl, allowedPrefixes = [] }: ExternalHTMLProps) {
  const inside = baseUrl ? [baseUrl, ...allowedPrefixes] : allowedPrefixes;

  function shouldLoad(url: string) {
    const decision = decideMessageLink(url, inside);
    if (decision === 'open-outside') openAddress(url).catch(report);
    if (decision === 'drop') report(new Error('A message links to an address that is not allowed'));
    return decision === 'load';
  }

  return (
    <WebView
      src={{ html: toPage(html), baseUrl }}
      title={title}
      height="content"
      shouldLoad={shouldLoad}
      className="w-full bg-base-600"
      testID="external-html"
    />
  );
}

const report = (error: unknown) => captureException(error, { tags: { type: 'ExternalHTML' } });
