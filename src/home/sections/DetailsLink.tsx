/*
 * An underlined title to press; the handler and testID go to the touchable around it, not the
 * text.
 */
import { TouchableView } from '@/kit/ui';
import { CardText } from './CardText';

interface Props {
  title: string;
  onPress: () => void;
  testID?: string;
}

export function DetailsLink({ title, ...props }: Props) {
  return (
    <TouchableView {...props} className="h-6 justify-center">
      <CardText className="text-md underline">{title}</CardText>
    </TouchableView>
  );
}
