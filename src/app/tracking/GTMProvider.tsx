/*
 * Starts the tag manager once the flags name a container. Other renders do not start it again, but
 * a changed id does.
 */
import { useEffect } from 'react';
import { tagManager } from '@/platform/tagManager';
import { FEATURES, featureTextSelector, useFeaturesStore } from '../flags';
import { callSdk } from './events/callSdk';

export function GTMProvider() {
  const containerId = useFeaturesStore(featureTextSelector(FEATURES.GTM_ID));
  useEffect(() => {
    if (containerId) callSdk(() => tagManager.start(containerId));
  }, [containerId]);
  return null;
}
