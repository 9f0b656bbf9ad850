import { useEffect, useState } from 'react';
import { useRazoruzuTranslation } from '@/app/i18n';
import { openModal } from '@/kit/modals';
import { setClassTheme } from '@/kit/styles';
import { Modal } from '@/ui/modal';
import { useTheme } from '@/ui/theme';
import { MyBetDetailsItem } from '../card/MyBetDetailsItem';
import { MY_BET_MODAL_KEYS, useCloseWhenBetIsGone } from '../model/betModals';
import { MyBetItemPropsProvider, useMyBetItemProps } from '../model/MyBetItemProps';
import { MyBetsPropsProvider } from '../model/MyBetsProps';

export function openMyBetDetailsModal(myBetId: string) {
  openModal(MY_BET_MODAL_KEYS.DETAILS, <MyBetDetailsModal key={myBetId} myBetId={myBetId} />);
}

function MyBetDetailsModal({ myBetId }: { myBetId: string }) {
  const { t } = useRazoruzuTranslation();
  useCloseWhenBetIsGone(myBetId);

  return (
    <MyBetsPropsProvider shouldNavigateToEvent showBarActionButtons>
      <MyBetItemPropsProvider myBetId={myBetId}>
        <FantasyLook />
        <Modal
          header={t('sb_myBets:yourBet')}
          content={<MyBetDetailsItem myBetId={myBetId} style={{ padding: 0 }} />}
          testID="myBetDetailsModal"
        />
      </MyBetItemPropsProvider>
    </MyBetsPropsProvider>
  );
}

/** The sheet and the modals opened over it have the app's theme, so the whole app changes. */
function FantasyLook() {
  const { isFantasy } = useMyBetItemProps();
  const { activeThemeName, setThemeByName } = useTheme();
  const [themeBefore] = useState(activeThemeName);

  useEffect(() => {
    if (!isFantasy) return undefined;
    setThemeByName('fantasy');
    setClassTheme('fantasy');
    return () => {
      setThemeByName(themeBefore);
      setClassTheme(themeBefore);
    };
  }, [isFantasy, themeBefore, setThemeByName]);

  return null;
}
