import { useLanguage } from '@/app/i18n';
import { useSportHierarchyDetails } from '@/hierarchy';
import { getMyBet } from '../model/store';
import { myBetCoupon } from './myBetCoupon';

/** Gives the chat coupon of a stored bet, as the bet stands at the call. */
export function useMyBetChatShareData() {
  const language = useLanguage();
  const { data: sportHierarchyDetails } = useSportHierarchyDetails();

  return (myBetId: string) => {
    const slip = getMyBet(myBetId);
    return slip && myBetCoupon(slip, { language, sportHierarchyDetails });
  };
}
