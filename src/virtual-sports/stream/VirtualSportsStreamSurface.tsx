/*
 * Chooses between two players for a virtual sport's video. The base address from the feature
 * flags, the active nodes and the optional fixture go into `getStreamSource`, and the type of its
 * result decides which component is drawn.
 */
import { FEATURES, featureTextSelector, useFeaturesStore } from '@/app/flags';
import { VirtualSportsIframeStream } from '@/markets/widgets';
import type { Fixture } from '@/offer/records';
import { useActiveNodes } from '../activeNodes';
import { getStreamSource } from './streamSource';
import { VirtualSportsStream } from './VirtualSportsStream';

/** The video of an event's competition or, without a fixture, of the one in the list. */
export function VirtualSportsStreamSurface({ fixture }: { fixture?: Fixture }) {
  const baseUrl = useFeaturesStore(featureTextSelector(FEATURES.VIRTUAL_SPORTS_STREAM_BASE_URL));
  // The hook runs before either return, so it is called on every render.
  const source = getStreamSource(baseUrl ?? '', useActiveNodes(), fixture);

  if (source.type === 'widget') return <VirtualSportsStream url={source.url} />;
  return (
    <VirtualSportsIframeStream
      competitionId={source.competitionId}
      competitionPath={source.competitionPath}
    />
  );
}
