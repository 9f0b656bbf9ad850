import { Text, type TextProps } from '@/kit/ui';
import { useIsInDetails } from './readyBets';

/** A card has a fixed size and cuts its texts. Its details have the room to show them whole. */
export function CardText({ numberOfLines = 1, ...props }: TextProps) {
  const isInDetails = useIsInDetails();
  return <Text numberOfLines={isInDetails ? undefined : numberOfLines} {...props} />;
}
