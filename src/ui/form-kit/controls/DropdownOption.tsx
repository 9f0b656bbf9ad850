/*
 * One row of a dropdown's list, which acts as a radio and passes its own value to `onSelect`, so
 * all rows can share one handler.
 */
import { cn } from '@/kit/styles';
import { Text, TouchableView } from '@/kit/ui';

export type DropdownValue = string | number;
/**
 * `Dropdown` uses `value` as the key and to find the chosen option, so it must be unique in a
 * list.
 */
export type DropdownChoice = { value: DropdownValue; label: string; disabled?: boolean };

type Props = {
  option: DropdownChoice;
  isSelected: boolean;
  onSelect: (value: DropdownValue) => void;
};

export function DropdownOption({ option, isSelected, onSelect }: Props) {
  return (
    <TouchableView
      role="radio"
      aria-checked={isSelected}
      className={cn(
        'flex flex-row items-center justify-between px-4 py-3',
        option.disabled ? 'opacity-50' : 'hover:bg-base-400',
        isSelected && 'bg-base-500',
      )}
      disabled={option.disabled}
      onPress={() => onSelect(option.value)}
    >
      <Text className={cn('text-lg leading-5 text-foreground', isSelected && 'font-medium')}>
        {option.label}
      </Text>
    </TouchableView>
  );
}
