import type * as Phone from './webView';

const FILL = { flex: 1, width: '100%', border: 0 };

export const PlatformWebView: typeof Phone.PlatformWebView = ({ src, title, onLoad, onChange }) => (
  <iframe
    src={src}
    title={title ?? src}
    style={FILL}
    onLoad={({ currentTarget }) => {
      onLoad?.();
      // The browser does not tell where a page of another origin has gone.
      onChange?.(currentTarget.contentDocument?.URL ?? src);
    }}
  />
);
