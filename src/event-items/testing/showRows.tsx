import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { render } from '@testing-library/react-native';
import type { ReactElement, ReactNode } from 'react';
import { UnifiedRouterContext } from '@/app/router';
import { ThemeProvider } from '@/ui/theme';

/** Renders rows with no operator behind them. Gives the router, to see where a press leads. */
export function showRows(rows: ReactElement) {
  const router = jest.fn();
  const client = new QueryClient({
    defaultOptions: { queries: { enabled: false, gcTime: Infinity } },
  });

  const wrapper = ({ children }: { children: ReactNode }) => (
    <QueryClientProvider client={client}>
      <UnifiedRouterContext value={router}>
        <ThemeProvider>{children}</ThemeProvider>
      </UnifiedRouterContext>
    </QueryClientProvider>
  );
  render(rows, { wrapper });
  return router;
}
