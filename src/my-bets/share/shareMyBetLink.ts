/*
 * Puts the bet's id into the home page's `betSlipId` query parameter and hands the translated text
 * with that link to the share sheet. A rejection is caught here, shown as a toast and reported.
 */
import { WEBAPP_DOMAIN } from '@/app/endpoints';
import { translate } from '@/app/i18n';
import { captureException } from '@/kit/reporting';
import { showToast } from '@/kit/toasts';
import { openShareSheet } from '@/platform/shareSheet';

/** The link opens the home page with the bet's preview over it. */
export async function shareMyBetLink(myBetId: string) {
  const url = `${WEBAPP_DOMAIN}/?betSlipId=${myBetId}`;
  try {
    await openShareSheet(translate('sb_myBets:shareCoupon.messages.shareLink.dialog', { url }));
  } catch (error) {
    showToast.error(translate('sb_myBets:shareCoupon.messages.shareLink.error'));
    captureException(error, { tags: { type: '[useShareMyBetLink] - share error' } });
  }
}
