import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { HEADER_HEIGHT } from '@/app/constants';
import { ScrollViewWithFooter } from '@/footer';
import { Box, KeyboardAvoidingView } from '@/kit/ui';
import { Header } from './Header';

export const TOP_BAR_HEIGHT = HEADER_HEIGHT;

interface LayoutProps {
  /** A translation key. Without one the title is that of the route's name. */
  headerTitle?: string;
  /** Off for a screen that scrolls by itself; it then has no footer. */
  withScrollView?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** The frame of a screen in a stack: the way back with the title, over a body clear of the keyboard. */
export function Layout({ headerTitle, withScrollView = true, style, children }: LayoutProps) {
  const Body = withScrollView ? ScrollViewWithFooter : Box;
  return (
    <Box className="flex-1 bg-background">
      <Header defaultName={headerTitle} />
      <KeyboardAvoidingView offset={TOP_BAR_HEIGHT}>
        <Body className="flex-1" style={style}>
          {children}
        </Body>
      </KeyboardAvoidingView>
    </Box>
  );
}
