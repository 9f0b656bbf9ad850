import { useState } from 'react';
import { useRazoruzuTranslation } from '@/app/i18n';
import { EyeHiddenIcon, EyeVisibleIcon } from '@/kit/icons';
import { cn } from '@/kit/styles';
import { Box, Text, type TextProps } from '@/kit/ui';
import { IconButton } from '../primitives';

/** The same for every secret, so that the mask does not give away its length. */
const MASK_LENGTH = 9;

interface SensitiveTextProps extends TextProps {
  maskCharacter?: string;
}

export function SensitiveText({
  maskCharacter = '*',
  className,
  testID,
  children,
  ...props
}: SensitiveTextProps) {
  const { t } = useRazoruzuTranslation();
  const [isRevealed, setRevealed] = useState(false);

  return (
    <Box className="flex-row items-center gap-2" testID={testID}>
      <Text {...props} className={cn('shrink', className)}>
        {isRevealed ? children : maskCharacter.repeat(MASK_LENGTH)}
      </Text>
      <IconButton
        icon={isRevealed ? EyeVisibleIcon : EyeHiddenIcon}
        aria-label={t(isRevealed ? 'sb_base:sensitiveText.hide' : 'sb_base:sensitiveText.show')}
        onPress={() => setRevealed(!isRevealed)}
      />
    </Box>
  );
}
