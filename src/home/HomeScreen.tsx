import { Box } from '@/kit/ui';
import { UnseenScreenTitle } from '@/ui/header';
import { useRefreshControl } from '@/ui/scroll';
import { CarouselEvents } from './carousel/CarouselEvents';
import { HomeList } from './HomeList';

export function HomeScreen() {
  const { uniqueKey, RefreshControl } = useRefreshControl();

  return (
    <Box className="flex-1 bg-background">
      <UnseenScreenTitle titleKey="vm_core:core.navigation.homePage" />
      {/* Above the refresh key: an event leaves the offer store with its last holder. */}
      <CarouselEvents />
      {/* A pull builds the page anew: every section asks again, and shows what it has meanwhile. */}
      <HomeList key={uniqueKey} refreshControl={RefreshControl} />
    </Box>
  );
}
