import { handleEventDetailsMessage } from '@/offer/notifications-socket';
import { OfferProvider } from '@/offer/provider';
import { Page } from '../Page';
import { LiveSections } from './LiveSections';
import { PrematchSections } from './PrematchSections';

const HANDLERS = [handleEventDetailsMessage];

/** The rows and cards that the home page does not show, fed by the operator's sockets. */
export function EventsPage() {
  return (
    <OfferProvider notificationHandlers={HANDLERS}>
      <Page>
        <PrematchSections />
        <LiveSections />
      </Page>
    </OfferProvider>
  );
}
