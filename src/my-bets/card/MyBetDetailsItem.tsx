import type { StyleProp, ViewStyle } from 'react-native';
import { MyBetItemPropsProvider } from '../model/MyBetItemProps';
import { MyBetItemContent } from './MyBetItemContent';

interface Props {
  myBetId: string;
  style?: StyleProp<ViewStyle>;
}

/** The card with all its legs and the breakdown of its bonus. It takes no press. */
export function MyBetDetailsItem({ myBetId, style }: Props) {
  return (
    <MyBetItemPropsProvider myBetId={myBetId} variant="details">
      <MyBetItemContent style={style} />
    </MyBetItemPropsProvider>
  );
}
