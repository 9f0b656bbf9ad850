/*
 * Renders one bet's card from its id alone, which the provider passes on to every piece inside.
 */
import { MyBetItemContent } from '../card/MyBetItemContent';
import { openMyBetDetailsModal } from '../details/MyBetDetailsModal';
import { MyBetItemPropsProvider } from '../model/MyBetItemProps';
import { useMyBetsProps } from '../model/MyBetsProps';

export function MyBetItem({ myBetId }: { myBetId: string }) {
  const { showDetailsModal, onMyBetItemPress } = useMyBetsProps();
  // The list's own press handler wins over the details; with neither, the card gets no `onPress`.
  const openDetails = showDetailsModal ? () => openMyBetDetailsModal(myBetId) : undefined;
  return (
    <MyBetItemPropsProvider myBetId={myBetId}>
      <MyBetItemContent onPress={onMyBetItemPress ?? openDetails} />
    </MyBetItemPropsProvider>
  );
}
