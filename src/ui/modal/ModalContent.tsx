import { createContext, use, useRef, type RefObject } from 'react';
import type { ScrollView } from 'react-native';
import { KEYBOARD_SCROLLABLE } from '@/kit/lists';
import type { ModalConfig } from '@/kit/modals';
import { BottomSheetScrollView } from '@/kit/sheets';
import { cn } from '@/kit/styles';
import { Box, Text } from '@/kit/ui';

interface ModalContentProps {
  content: ModalConfig['content'];
  scrollEnabled: boolean;
  className?: string;
}

const ModalScrollContext = createContext<RefObject<ScrollView | null> | null>(null);

/** The scroll view of the modal in which the caller renders, if it has one. @public */
export const useModalScroll = () => use(ModalScrollContext);

/** The part of a modal that gives way when the window is too low for all of it. */
export function ModalContent({ content, scrollEnabled, className }: ModalContentProps) {
  const scrollRef = useRef<ScrollView>(null);
  const body = (
    <Box className={cn('grow', content ? 'p-4' : 'pt-4', !scrollEnabled && 'shrink', className)}>
      {typeof content === 'string' ? (
        <Text className="leading-5 text-card-foreground">{content}</Text>
      ) : (
        content
      )}
    </Box>
  );

  if (!scrollEnabled) return body;
  return (
    <ModalScrollContext value={scrollRef}>
      <BottomSheetScrollView
        ref={scrollRef}
        {...KEYBOARD_SCROLLABLE}
        contentContainerStyle={{ flexGrow: 1 }}
      >
        {body}
      </BottomSheetScrollView>
    </ModalScrollContext>
  );
}
