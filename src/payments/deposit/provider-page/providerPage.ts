interface ProviderPage {
  address: string;
  /** The customer is gone from it: led back by the page itself, or by their own decision. */
  leave: (hasReturned: boolean) => void;
}

let openPage: ProviderPage | undefined;

/** The page of the deposit under way. Only the platform's last answer names it, never a link. */
export const getProviderPage = () => openPage;

/** Lets the customer pay on the provider's page. True if the page itself has led back to the app. */
export function visitProviderPage(address: string, open: () => void): Promise<boolean> {
  return new Promise((resolve) => {
    const page: ProviderPage = {
      address,
      leave(hasReturned) {
        if (openPage === page) openPage = undefined;
        resolve(hasReturned);
      },
    };
    openPage = page;
    open();
  });
}
