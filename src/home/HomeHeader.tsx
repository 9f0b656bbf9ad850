import { Carousel } from './carousel/Carousel';
import { PopularEvents } from './popular-events/PopularEvents';
import { QuickLinks } from './quick-links/QuickLinks';

/** The page's sections from the top, down to the lower popular cards. Each brings its own margin. */
export function HomeHeader() {
  return (
    <>
      <Carousel />
      <QuickLinks />
      <PopularEvents />
    </>
  );
}
