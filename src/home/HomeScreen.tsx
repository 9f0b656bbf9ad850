import { Logo } from '@/kit/icons';
import { Box } from '@/kit/ui';
import { useRefreshControl } from '@/ui/scroll';
import { HomeList } from './HomeList';

export function HomeScreen() {
  const { uniqueKey, RefreshControl } = useRefreshControl();

  return (
    <Box className="flex-1 bg-background">
      <LogoStrip />
      {/* A pull builds the page anew: every section asks again, and shows what it has meanwhile. */}
      <HomeList key={uniqueKey} refreshControl={RefreshControl} />
    </Box>
  );
}

/** Goes when the app has its top bar. */
function LogoStrip() {
  return (
    <Box as="header" className="h-12 justify-center border-b border-border bg-card px-2">
      <Logo />
    </Box>
  );
}
