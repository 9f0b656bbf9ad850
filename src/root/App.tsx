/*
 * Runs the start-up work when the module is loaded, before anything renders, and exports the root
 * component: providers outermost, then an error boundary, with the navigator innermost.
 */
import '../global.css';
import { useEffect } from 'react';
import { initSolitics } from '@/app/tracking';
import { wrapRootComponent } from '@/kit/reporting';
import { ScreenErrorBoundary } from '@/ui/error-boundary';
import { RootNavigator } from './navigation/RootNavigator';
import { MainProvider } from './providerTree';
import { startUp } from './startUp';

startUp();

export const App = wrapRootComponent(function App() {
  useEffect(initSolitics, []);

  return (
    <MainProvider>
      <ScreenErrorBoundary>
        <RootNavigator />
      </ScreenErrorBoundary>
    </MainProvider>
  );
});
