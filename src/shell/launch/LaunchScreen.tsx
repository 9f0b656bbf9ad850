/*
 * Renders the app and, whenever the launch view is not 'nothing', a layer above it. The app keeps
 * its place in the tree, so its state survives the layer's coming and going. The effects stand
 * outside the layer, so version and maintenance checks go on when it is gone.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { layerStyle } from '@/kit/layers';
import { Box } from '@/kit/ui';
import { LaunchScreenBootSplash } from './LaunchScreenBootSplash';
import { LaunchScreenEffects } from './LaunchScreenEffects';
import { LaunchScreenNoConnection } from './LaunchScreenNoConnection';
import { useLaunchView } from './launchState';
import { LaunchScreenUpdate } from './update/LaunchScreenUpdate';

/** The layer above the app. The app starts and runs beneath it, out of a screen reader's reach. */
export function LaunchScreen({ children }: { children: ReactNode }) {
  // Both splash views share one element, so being held changes a prop and does not restart the
  // splash.
  const view = useLaunchView();
  return (
    <>
      <LaunchScreenEffects />
      <Box className="flex-1" isCovered={view !== 'nothing'}>
        {children}
      </Box>
      {view !== 'nothing' && (
        <View style={layerStyle('launch')}>
          {(view === 'splash' || view === 'held-splash') && (
            <LaunchScreenBootSplash hold={view === 'held-splash'} />
          )}
          {view === 'offline' && <LaunchScreenNoConnection />}
          {view === 'update' && <LaunchScreenUpdate />}
        </View>
      )}
    </>
  );
}
