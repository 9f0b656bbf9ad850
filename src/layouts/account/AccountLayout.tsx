import type { ReactNode } from 'react';
import { Box } from '@/kit/ui';
import { ProtectedRoute } from '@/session';
import { Layout } from '../stack-screen/Layout';

interface AccountLayoutProps {
  /** A translation key. Without one the title is that of the route's name. */
  headerTitle?: string;
  children: ReactNode;
}

/** For an account screen that scrolls by itself: a list, a web page, a form with a fixed foot. */
export function StaticLayout({ headerTitle, children }: AccountLayoutProps) {
  return (
    <ProtectedRoute>
      <Layout headerTitle={headerTitle} withScrollView={false}>
        {children}
      </Layout>
    </ProtectedRoute>
  );
}

interface ScrollLayoutProps extends AccountLayoutProps {
  /** Across the full width, above the screen. */
  panel?: ReactNode;
}

/** For every other account screen: it scrolls together with the panel and the footer. */
export function ScrollLayout({ headerTitle, panel, children }: ScrollLayoutProps) {
  return (
    <ProtectedRoute>
      <Layout headerTitle={headerTitle}>
        {panel}
        <Box className="w-full max-w-[514px] grow self-center px-4 py-6">{children}</Box>
      </Layout>
    </ProtectedRoute>
  );
}
