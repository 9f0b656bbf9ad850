import { useRazoruzuTranslation } from '@/app/i18n';
import { useUnifiedRouter } from '@/app/router';
import { allSportsTarget } from '@/app/routes';

/** The way on from a `NoResultsView` where nothing is to be had: to all sports. */
export function useOfferAction() {
  const { t } = useRazoruzuTranslation();
  const router = useUnifiedRouter();
  return { title: t('sb_base:seeOffer'), onPress: () => router(allSportsTarget()) };
}
