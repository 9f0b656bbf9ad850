/*
 * Draws one way to pay as a radio button without state of its own: the parent says whether it is
 * chosen and acts on the press.
 */
import { cn } from '@/kit/styles';
import { Text, TouchableView } from '@/kit/ui';
import type { DepositChoice } from './depositProviders';

interface Props {
  choice: DepositChoice;
  isChosen: boolean;
  onPress: () => void;
  disabled?: boolean;
  /** By itself, not as a row of a list. */
  withBorder?: boolean;
}

export function DepositProviderItem({
  choice: { name, Logo },
  isChosen,
  onPress,
  disabled,
  withBorder = false,
}: Props) {
  // The border keeps its width whether or not the item is chosen, and only its colour changes, so
  // a choice does not shift the contents.
  return (
    <TouchableView
      role="radio"
      aria-checked={isChosen}
      disabled={disabled}
      onPress={onPress}
      className={cn(
        'min-h-12.5 flex-row items-center justify-between border-transparent p-3',
        withBorder ? 'rounded-sm border bg-muted' : 'border-l-2',
        isChosen && 'border-primary',
        isChosen && !withBorder && 'bg-muted',
      )}
      testID={`provider-${name}`}
    >
      <Text className={isChosen ? 'font-medium' : 'text-card-foreground'}>{name}</Text>
      {Logo && <Logo />}
    </TouchableView>
  );
}
