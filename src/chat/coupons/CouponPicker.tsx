import { type RefObject, useState } from 'react';
import { isSignedInSelector, useAuthStore } from '@/app/auth';
import { translate, useRazoruzuTranslation } from '@/app/i18n';
import {
  type ChatPage,
  couponsChatPageSelector,
  createMessage,
  SharedBetDataSchema,
  useCouponsChatStore,
} from '@/coupons';
import {
  openModal,
  removeModal,
  useCloseModal,
  useIsModalOpen,
  useReadIsModalOpen,
} from '@/kit/modals';
import { captureException } from '@/kit/reporting';
import { showToast } from '@/kit/toasts';
import { Box } from '@/kit/ui';
import {
  clearMyBetItems,
  MyBets,
  MyBetTabs,
  type TabStatus,
  useMyBetChatShareData,
} from '@/my-bets';
import { Modal } from '@/ui/modal';
import { MY_BET_TAB_STATUS } from '@/vocabulary';

const MODAL_KEY = 'MyBetsModal';

type PageRef = RefObject<ChatPage | null>;

/** Lets the customer choose one of the own bets for the room that asks. Visitors have none. */
export function openCouponPicker(askingPage: PageRef) {
  if (isSignedInSelector(useAuthStore.getState()))
    openModal(MODAL_KEY, <CouponPicker askingPage={askingPage} />);
}

export const closeCouponPicker = () => removeModal(MODAL_KEY);

function CouponPicker({ askingPage }: { askingPage: PageRef }) {
  const { t } = useRazoruzuTranslation();
  const [tab, setTab] = useState<TabStatus>(MY_BET_TAB_STATUS.OPEN);
  const share = useShareInRooms(askingPage);
  const isOpen = useIsModalOpen();

  function chooseTab(chosen: TabStatus) {
    if (chosen !== tab) clearMyBetItems();
    setTab(chosen);
  }

  return (
    <Modal
      isDark
      header={t('sb_myBets:myBets')}
      snapPoint="100%"
      contentScrollEnabled={false}
      contentClassName="flex-1 p-0"
      content={
        <>
          <MyBetTabs tabStatus={tab} onChange={chooseTab} />
          <Box className="flex-1">
            {/* Gone at once: My bets may be the next screen, and there is one list at a time. */}
            {isOpen && <MyBets tabStatus={tab} lastMonths={3} onAddToChatButtonPress={share} />}
          </Box>
        </>
      }
    />
  );
}

/** Posts a bet into the room that asked and, if that is another one, into the coupons room. */
function useShareInRooms(askingPage: PageRef) {
  const getCoupon = useMyBetChatShareData();
  const couponsPage = useCouponsChatStore(couponsChatPageSelector);
  const close = useCloseModal();
  const isOpen = useReadIsModalOpen();

  return (myBetId: string) => {
    // A second press can come before the first one has taken the picker away.
    if (!isOpen()) return;
    const { data: coupon, error } = SharedBetDataSchema.safeParse(getCoupon(myBetId));
    if (!coupon) return fail('SharedBetDataSchema.safeParse(data)', error);
    try {
      if (!askingPage.current) throw new Error('The room is gone');
      askingPage.current.send(createMessage(coupon));
      if (couponsPage !== askingPage) couponsPage?.current?.send(createMessage(coupon));
      close();
    } catch (thrown) {
      fail('sendMessage(chatElement, message)', thrown);
    }
  };
}

function fail(action: string, error: unknown) {
  showToast.error(translate('sb_chat:shareCoupon.messages.error'));
  captureException(error, { tags: { component: 'ChatMyBetsCouponModal', action } });
}
