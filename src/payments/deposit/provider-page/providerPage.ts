import { onLink } from '@/platform/links';
import { isReturn } from './providerAddresses';

interface ProviderPage {
  address: string;
  /** The customer is gone from it: led back when they were done, or by their own decision. */
  leave: (hasReturned: boolean) => void;
}

let openPage: ProviderPage | undefined;

/** The page of the deposit under way. Only the platform's last answer names it, never a link. */
export const getProviderPage = () => openPage;

/** Lets the customer pay on the provider's page. True if they have been led back to the app. */
export function visitProviderPage(address: string, open: () => void): Promise<boolean> {
  return new Promise((resolve) => {
    const page: ProviderPage = {
      address,
      leave(hasReturned) {
        stopListening();
        if (openPage === page) openPage = undefined;
        resolve(hasReturned);
      },
    };
    // Whoever has paid in the bank's app can come back through the phone's browser.
    const stopListening = onLink((url) => {
      if (isReturn(url, address)) page.leave(true);
    });
    openPage = page;
    open();
  });
}
