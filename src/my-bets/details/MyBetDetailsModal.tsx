import { useEffect } from 'react';
import { useRazoruzuTranslation } from '@/app/i18n';
import { openModal } from '@/kit/modals';
import { holdFantasyClassTheme } from '@/kit/styles';
import { Modal } from '@/ui/modal';
import { useTheme } from '@/ui/theme';
import { MyBetDetailsItem } from '../card/MyBetDetailsItem';
import { DetailsCashoutSection } from '../cash-out/CashoutSection';
import { hasCashoutSection } from '../cash-out/rules';
import { MY_BET_MODAL_KEYS } from '../model/betModals';
import { BetModalScope } from '../model/BetModalScope';
import { useBet, useMyBetItemProps } from '../model/MyBetItemProps';

export function openMyBetDetailsModal(myBetId: string) {
  openModal(MY_BET_MODAL_KEYS.DETAILS, <MyBetDetailsModal myBetId={myBetId} />);
}

function MyBetDetailsModal({ myBetId }: { myBetId: string }) {
  return (
    <BetModalScope myBetId={myBetId} shouldNavigateToEvent showBarActionButtons>
      <FantasyLook />
      <Details />
    </BetModalScope>
  );
}

function Details() {
  const { t } = useRazoruzuTranslation();
  const { myBetId } = useMyBetItemProps();
  const hasActions = useBet(hasCashoutSection);

  return (
    <Modal
      header={t('sb_myBets:yourBet')}
      content={<MyBetDetailsItem myBetId={myBetId} style={{ padding: 0 }} />}
      actionButtons={hasActions ? <DetailsCashoutSection /> : undefined}
      testID="myBetDetailsModal"
    />
  );
}

/** The sheet and the modals opened over it have the app's theme, so the whole app changes. */
function FantasyLook() {
  const { isFantasy } = useMyBetItemProps();
  const { setThemeByName } = useTheme();

  useEffect(() => {
    if (!isFantasy) return undefined;
    setThemeByName('fantasy');
    const releaseClassTheme = holdFantasyClassTheme();
    return () => {
      // Not the theme that it found: that may be the fantasy of details still sliding out.
      setThemeByName('dark');
      releaseClassTheme();
    };
  }, [isFantasy, setThemeByName]);

  return null;
}
