/*
 * Embeds a small HTML page and exchanges messages with it in both directions. From the app, the
 * button sends { line } through the ref and the page's listener appends it as a paragraph. From
 * the page, its button calls greet, which posts a JSON string; the 'greeting' handler then stores
 * the text and the sample's label changes from 'nothing' to 'hello'.
 */
import { useRef, useState } from 'react';
import { Button } from '@/ui/button';
import { toHtmlText, WebView, type WebViewHandle, WebViewSpinner } from '@/ui/web-view';
import { Sample, Section } from '../Section';

/**
 * The sentence passes through toHtmlText because a raw <our> would be parsed as a tag and vanish
 * from the page. Incoming lines are added with append, which inserts a string as text, not markup.
 */
const HTML = `<!doctype html><html lang="en"><title>Sample</title>
  <meta name="viewport" content="width=device-width, initial-scale=1">
  <body style="margin: 12px; color: #fff; background: #011420; font: 14px sans-serif">
    <p>${toHtmlText('A page of <our> own')}</p>
    <button style="height: 32px" onclick="greet()">Greet the app</button>
    <script>
      addEventListener('message', ({ data }) => {
        if (data.line) document.body.appendChild(document.createElement('p')).append(data.line);
      });
    </script>
  </body></html>`;

/**
 * The type must equal a key of the messages prop below. Greet is looked up when the button is
 * pressed, so this script has to have run by then.
 */
const SCRIPT = `window.greet = () =>
  window.ReactNativeWebView.postMessage(JSON.stringify({ type: 'greeting', text: 'hello' }))`;

export function WebViewSection() {
  const page = useRef<WebViewHandle>(null);
  const [heard, setHeard] = useState('nothing');
  return (
    <Section title="Web view">
      <Sample label={`Inline, private and as high as its content. The page said: ${heard}`}>
        <Button title="Add a line" onPress={() => page.current?.send({ line: 'From the app' })} />
        <WebView
          isPrivate
          ref={page}
          src={{ html: HTML }}
          title="Sample page"
          height="content"
          script={SCRIPT}
          loading={<WebViewSpinner />}
          messages={{ greeting: ({ text }) => setHeard(String(text)) }}
          testID="inline-page"
        />
      </Sample>
    </Section>
  );
}
