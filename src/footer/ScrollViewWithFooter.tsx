import { ScrollArea, type ScrollAreaProps } from '@/kit/lists';
import { cn } from '@/kit/styles';
import { Box } from '@/kit/ui';
import { Footer } from './Footer';

interface ScrollViewWithFooterProps extends Omit<ScrollAreaProps, 'ref'> {
  scrollRef?: ScrollAreaProps['ref'];
}

/** A page that ends with the footer. The content's padding and gap leave the footer alone. */
export function ScrollViewWithFooter({
  scrollRef,
  contentContainerStyle,
  contentContainerClassName,
  children,
  ...scrollView
}: ScrollViewWithFooterProps) {
  return (
    <ScrollArea {...scrollView} ref={scrollRef} contentContainerClassName="grow">
      <Box className={cn('grow', contentContainerClassName)} style={contentContainerStyle}>
        {children}
      </Box>
      <Footer />
    </ScrollArea>
  );
}
