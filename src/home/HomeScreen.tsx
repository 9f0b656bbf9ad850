import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Logo } from '@/kit/icons';
import { ScrollArea } from '@/kit/lists';
import { Box } from '@/kit/ui';
import { withErrorBoundary } from '@/ui/error-boundary';
import { useRefreshControl } from '@/ui/scroll';
import { PopularEvents } from './popular-events/PopularEvents';

export const HomeScreen = withErrorBoundary(function PopularScreen() {
  const { uniqueKey, RefreshControl } = useRefreshControl();

  return (
    <Box className="flex-1 bg-background">
      <LogoStrip />
      {/* A pull builds the page anew: every section asks again, and shows what it has meanwhile. */}
      <ScrollArea key={uniqueKey} testID="home-page" refreshControl={RefreshControl}>
        <Box className="gap-3 px-2 pb-2">
          <PopularEvents />
        </Box>
      </ScrollArea>
    </Box>
  );
});

/** Goes when the app has its top bar. */
function LogoStrip() {
  const { top } = useSafeAreaInsets();
  return (
    <Box as="header" className="border-b border-border bg-card" style={{ paddingTop: top }}>
      <Box className="h-12 justify-center px-2">
        <Logo />
      </Box>
    </Box>
  );
}
