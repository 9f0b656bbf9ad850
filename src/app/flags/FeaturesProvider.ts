import { useEffect } from 'react';
import { keepTrying } from '@/kit/keepTrying';
import { fetchFeatures } from './store';

/** Reads the flags once per launch: a change on the server shows at the next one. */
export function FeaturesProvider() {
  useEffect(() => keepTrying(fetchFeatures), []);
  return null;
}
