import { ONE_LINE } from '@/event-items';
import { useModalKey } from '@/kit/modals';
import { Text, type TextProps } from '@/kit/ui';

/** A card has a fixed size and cuts its texts. Its details have the room to show them whole. */
export function CardText(props: TextProps) {
  const isInDetails = useModalKey() !== undefined;
  return <Text {...(!isInDetails && ONE_LINE)} {...props} />;
}
