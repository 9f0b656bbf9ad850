import { cn } from '@/kit/styles';
import { Text, TouchableView } from '@/kit/ui';

interface Props {
  name: string;
  /** Absent when the fixture cannot be opened: its name is then a plain text. */
  onPress?: () => void;
  testID: string;
  /** How its lines stand under the name above. */
  align: string;
}

/** The real fixture in which a side plays. */
export function RealEventLink({ name, onPress, testID, align }: Props) {
  const isLink = Boolean(name && onPress);
  return (
    <TouchableView
      testID={testID}
      role={isLink ? 'link' : undefined}
      disabled={!isLink}
      hitSlop={{ top: 8, bottom: 8 }}
      onPress={isLink ? onPress : undefined}
      className="min-h-6 max-w-full justify-center"
    >
      <Text numberOfLines={2} className={cn('text-sm', align, isLink && 'underline')}>
        {name}
      </Text>
    </TouchableView>
  );
}
