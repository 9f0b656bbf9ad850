import type { StaticScreenProps } from '@react-navigation/native';
import { Box, Text } from '@/kit/ui';
import { WebViewScreenWrapper } from '@/ui/web-view';

/** The page at `?uri=` as a whole screen; with `&stay=on` outside pages stay in it. */
export function WebPage({ route }: StaticScreenProps<{ uri?: string; stay?: string } | undefined>) {
  const { uri, stay } = route.params ?? {};
  return (
    <Box className="flex-1 bg-background">
      <Text className="p-2 text-md text-muted-foreground">{uri}</Text>
      <WebViewScreenWrapper uri={uri} shouldStayInWebView={!!stay} />
    </Box>
  );
}
