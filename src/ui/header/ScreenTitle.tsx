import { useRef } from 'react';
import type { Text as NativeText, View } from 'react-native';
import { useRazoruzuTranslation } from '@/app/i18n';
import { useFocusEffect } from '@/kit/focus';
import { Box, Text, type TextProps } from '@/kit/ui';
import { startReaderAt } from '@/platform/readerFocus';

interface ScreenTitleProps extends TextProps {
  children: string;
  /** What a screen reader hears after the title. Another one is like a new screen. */
  step?: string;
}

/** The name of a screen. A screen reader begins there each time the screen opens. */
export function ScreenTitle({ step, children, ...text }: ScreenTitleProps) {
  const ref = useReaderStart<NativeText>(step);
  const label = step && `${children}, ${step}`;
  return (
    <Text {...text} ref={ref} as="h1" accessible aria-label={label}>
      {children}
    </Text>
  );
}

/** For a screen whose name only a screen reader needs, since the tab bar shows it. */
export function UnseenScreenTitle({ titleKey }: { titleKey: string }) {
  const { t } = useRazoruzuTranslation();
  const ref = useReaderStart<View>();
  return (
    <Box
      ref={ref}
      accessible
      role="heading"
      aria-level={1}
      aria-label={t(titleKey)}
      className="absolute size-px"
    />
  );
}

function useReaderStart<Title extends View | NativeText>(step?: string) {
  const ref = useRef<Title>(null);
  useFocusEffect(() => (ref.current ? startReaderAt(ref.current) : undefined), [step]);
  return ref;
}
