import { useEffect, useState } from 'react';
import { keepTrying } from '@/kit/keepTrying';
import { fetchFeatures, useFeaturesStore, type Features } from './store';

interface Props {
  /** Serve in place of the server's, which are then not asked for. */
  features?: Features;
}

/** Reads the flags once per launch: a change on the server shows at the next one. */
export function FeaturesProvider({ features }: Props) {
  // Not in an effect: what renders after this must find them at its first render.
  useState(() => features && useFeaturesStore.setState({ features, isLoading: false }));

  const isGiven = features !== undefined;
  useEffect(() => (isGiven ? undefined : keepTrying(fetchFeatures)), [isGiven]);
  return null;
}
