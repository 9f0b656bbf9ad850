import { Text, type TextProps } from '@/kit/ui';
import { useIsInDetails } from './readyBets';

/**
 * A card has a fixed size and cuts its texts. Its details have the room to show them whole, and in
 * the system's text size. A cap on that size would not do for the card: Android caps the letters
 * only, and the grown lines would push the last legs out of sight.
 */
export function CardText({ numberOfLines = 1, ...props }: TextProps) {
  const isInDetails = useIsInDetails();
  return <Text {...(!isInDetails && { numberOfLines, allowFontScaling: false })} {...props} />;
}
