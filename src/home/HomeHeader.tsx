import { CalendarGiftCard } from '@/bonuses';
import { SurveyCSATButton } from '@/surveys';
import { Carousel } from './carousel/Carousel';
import { KycInfo } from './KycInfo';
import { PopularEvents } from './popular-events/PopularEvents';
import { QuickLinks } from './quick-links/QuickLinks';

/** The page's sections from the top, down to the lower popular cards. Each brings its own margin. */
export function HomeHeader() {
  return (
    <>
      <KycInfo />
      <SurveyCSATButton className="mx-4 mt-3" />
      <Carousel />
      <CalendarGiftCard />
      <QuickLinks />
      <PopularEvents />
    </>
  );
}
