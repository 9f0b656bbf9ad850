import { cn } from '@/kit/styles';
import { Box } from '@/kit/ui';
import { PlatformWebView, type PlatformWebViewProps } from '@/platform/webView';

interface WebViewProps extends PlatformWebViewProps {
  className?: string;
  testID?: string;
}

export function WebView({ className, testID, ...page }: WebViewProps) {
  return (
    <Box className={cn('grow overflow-hidden', className)} testID={testID}>
      <PlatformWebView {...page} />
    </Box>
  );
}
