import { createContext, use, useEffect, useLayoutEffect, useRef } from 'react';
import type { Text as NativeText, View } from 'react-native';
import { Box, Text, type TextProps } from '@/kit/ui';
import { moveReaderTo } from '@/platform/readerFocus';

/** Names the sheet in which the caller renders. */
export const SetModalTitleContext = createContext<((title?: string) => void) | undefined>(
  undefined,
);

/**
 * The title of a modal and its name. A screen reader, and the browser's keyboard, begin there.
 * Outside a modal it is an ordinary heading.
 */
export function ModalTitle({ children, ...props }: TextProps & { children: string }) {
  const ref = useModalTitle<NativeText>(children);
  return (
    <Text role="heading" {...props} ref={ref} accessible>
      {children}
    </Text>
  );
}

/** For a modal that shows no title of its own. */
export function UnseenModalTitle({ title }: { title: string }) {
  const ref = useModalTitle<View>(title);
  return (
    <Box ref={ref} accessible role="heading" aria-label={title} className="absolute size-px" />
  );
}

function useModalTitle<Title extends View | NativeText>(title: string) {
  const ref = useRef<Title>(null);
  const setTitle = use(SetModalTitleContext);
  useLayoutEffect(() => {
    setTitle?.(title);
    return () => setTitle?.();
  }, [setTitle, title]);
  useEffect(
    () => (setTitle && ref.current ? moveReaderTo(ref.current) : undefined),
    [setTitle, title],
  );
  return ref;
}
