import { WebView } from 'react-native-webview';

export interface PlatformWebViewProps {
  src: string;
  /** What a screen reader calls the page. */
  title?: string;
  onLoad?: () => void;
  /** Gets the address after each navigation. */
  onChange?: (url: string) => void;
}

/** A web page, with scripts, that fills its parent. */
export function PlatformWebView({ src, title, onLoad, onChange }: PlatformWebViewProps) {
  return (
    <WebView
      javaScriptEnabled
      source={{ uri: src }}
      accessibilityLabel={title}
      onLoad={() => onLoad?.()}
      onNavigationStateChange={({ url }) => onChange?.(url)}
    />
  );
}
