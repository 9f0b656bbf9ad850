import { bonusArea } from './account/bonusArea';
import { consentArea } from './account/consentArea';
import { customerArea } from './account/customerArea';
import { identityArea } from './account/identityArea';
import { limitsArea } from './account/limitsArea';
import { mailArea } from './account/mailbox';
import { messagesArea } from './account/messagesArea';
import { passkeyArea } from './account/passkeyArea';
import { passwordArea } from './account/passwordArea';
import { profileArea } from './account/profileArea';
import { registrationArea } from './account/registrationArea';
import { sessionArea } from './account/sessionArea';
import { betsArea } from './bets/betsArea';
import { cashoutArea } from './bets/cashoutArea';
import { myBetsFeed } from './bets/myBetsFeed';
import { contentArea } from './content/contentArea';
import { frameArea } from './frame/frameArea';
import { eventFeed } from './offer/feeds/eventFeed';
import { fantasyFeed } from './offer/feeds/fantasyFeed';
import { legacyFeed } from './offer/feeds/legacyFeed';
import { popularFeed } from './offer/feeds/popularFeed';
import { seasonFeed } from './offer/feeds/seasonFeed';
import { tipsFeed } from './offer/feeds/tipsFeed';
import { treeFeed } from './offer/feeds/treeFeed';
import { offerArea } from './offer/offerArea';
import { offerGateway } from './offer/offerGateway';
import { chatArea } from './pages/chatArea';
import { eventPagesArea } from './pages/eventPagesArea';
import { gamePagesArea } from './pages/gamePagesArea';
import { sitePagesArea } from './pages/sitePagesArea';
import { virtualWidgetArea } from './pages/virtualWidgetArea';
import { paymentArea } from './payments/paymentArea';
import { providerPageArea } from './payments/providerPageArea';
import { placingArea } from './slip/placingArea';
import { slipArea } from './slip/slipArea';

/** Each takes the frame and returns its routes, sockets and control calls. A new area is one more line. */
export const areas = [
  frameArea,
  contentArea,
  offerArea,
  offerGateway,
  legacyFeed,
  eventFeed,
  treeFeed,
  popularFeed,
  tipsFeed,
  fantasyFeed,
  seasonFeed,
  eventPagesArea,
  virtualWidgetArea,
  sitePagesArea,
  gamePagesArea,
  chatArea,
  sessionArea,
  passkeyArea,
  passwordArea,
  registrationArea,
  mailArea,
  consentArea,
  customerArea,
  profileArea,
  identityArea,
  limitsArea,
  messagesArea,
  bonusArea,
  slipArea,
  placingArea,
  betsArea,
  myBetsFeed,
  cashoutArea,
  paymentArea,
  providerPageArea,
] as const;
