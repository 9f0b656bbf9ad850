import { useEffect } from 'react';
import { useAnalyticsConsents } from './consent/useAnalyticsConsents';
import { soliticsPopup } from './events/solitics';

/** The CRM shows its promotions only to those who allowed marketing. */
export function SoliticsPopupProvider() {
  const { isInitialized, consents } = useAnalyticsConsents();
  useEffect(() => {
    if (isInitialized) soliticsPopup.register(consents.marketing);
  }, [isInitialized, consents.marketing]);
  return null;
}
