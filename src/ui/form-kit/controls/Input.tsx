/*
 * A bordered box around `BareInput`, with room for an addon inside the border. Typed text goes
 * through `filterInputValue`, and the border shows the focus.
 */
import type { ReactNode } from 'react';
import type { TextInputProps } from 'react-native';
import { filterInputValue, type CurrencyConfig, type InputType } from '@/app/format';
import { cn } from '@/kit/styles';
import { Box } from '@/kit/ui';
import { BareInput, useInputFocus } from '@/ui/input';

export type InputProps = TextInputProps & {
  /** Cleans the typed text before `onChangeText` gets it. */
  inputType?: InputType;
  currencyConfig?: CurrencyConfig;
  addonRight?: ReactNode;
};

export function Input({
  inputType,
  currencyConfig,
  addonRight,
  className,
  onFocus,
  onBlur,
  ...props
}: InputProps) {
  // The caller's focus handlers go through the hook, and `focusProps` takes their place on the
  // input.
  const { isFocused, focusProps } = useInputFocus({ onFocus, onBlur });

  // `className` styles the box; the remaining props go to the input.
  return (
    <Box
      className={cn(
        'h-12 flex-row items-center gap-2 rounded-sm border bg-black px-4',
        isFocused ? 'border-primary' : 'border-border',
        className,
      )}
    >
      <BareInput
        {...props}
        {...focusProps}
        format={(typed) => filterInputValue(typed, inputType, currencyConfig)}
      />
      {addonRight}
    </Box>
  );
}
