import { ONE_LINE } from '@/event-items';
import { Text, type TextProps } from '@/kit/ui';
import { useIsInDetails } from './readyBets';

/** A card has a fixed size and cuts its texts. Its details have the room to show them whole. */
export function CardText(props: TextProps) {
  const isInDetails = useIsInDetails();
  return <Text {...(!isInDetails && ONE_LINE)} {...props} />;
}
