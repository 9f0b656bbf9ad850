import { cn } from '@/kit/styles';
import { Text, TouchableView } from '@/kit/ui';

interface ModalOptionProps {
  title: string;
  isChosen: boolean;
  /** The others have a line above them. */
  isFirst: boolean;
  onPress: () => void;
}

/** A row of a modal in which one of several things is picked. */
export function ModalOption({ title, isChosen, isFirst, onPress }: ModalOptionProps) {
  return (
    <TouchableView
      role="radio"
      aria-checked={isChosen}
      onPress={onPress}
      className={cn(
        'min-h-12 justify-center border-border px-4',
        !isFirst && 'border-t',
        isChosen ? 'bg-primary' : 'bg-base-600',
      )}
    >
      <Text className={isChosen ? 'font-medium text-base-900' : 'text-base-100'}>{title}</Text>
    </TouchableView>
  );
}
