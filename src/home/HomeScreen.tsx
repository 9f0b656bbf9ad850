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
  return (
    <Box as="header" className="h-12 justify-center border-b border-border bg-card px-2">
      <Logo />
    </Box>
  );
}
