/*
 * Draws a text as a row of mask characters until the reader asks to see it. One flag both chooses
 * what the text draws and tells the toggle which eye to show. It starts out hidden at each mount.
 */
import { useState } from 'react';
import { cn } from '@/kit/styles';
import { Box, Text, type TextProps } from '@/kit/ui';
import { VisibilityToggle } from './VisibilityToggle';

/** The same for every secret, so that the mask does not give away its length. */
const MASK_LENGTH = 9;

interface SensitiveTextProps extends TextProps {
  /**
   * Repeated nine times whatever its length, so a string of two characters gives a mask of 18.
   */
  maskCharacter?: string;
}

export function SensitiveText({
  maskCharacter = '*',
  className,
  testID,
  children,
  ...props
}: SensitiveTextProps) {
  const [isRevealed, setRevealed] = useState(false);

  return (
    <Box className="flex-row items-center gap-2" testID={testID}>
      <Text {...props} className={cn('shrink', className)}>
        {isRevealed ? children : maskCharacter.repeat(MASK_LENGTH)}
      </Text>
      <VisibilityToggle isVisible={isRevealed} onToggle={() => setRevealed(!isRevealed)} />
    </Box>
  );
}
