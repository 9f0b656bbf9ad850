import { useEffect } from 'react';
import { isSignedInSelector, useAuthStore } from '@/app/auth';
import { setAnalyticsUserId, TrackingManager } from '@/app/tracking/events';
import { useFocusEffect } from '@/kit/focus';
import { useRegistrationSteps } from '../wizard/RegistrationStepsProvider';

/** Tells analytics which step a visitor sees, and forgets the visitor who leaves. */
export function RegistrationEffects() {
  const { type } = useRegistrationSteps();

  useFocusEffect(() => TrackingManager.logRegistrationStep(type), [type]);

  // Sending the first step has told analytics who the visitor is. That is taken back unless the
  // customer has signed in by now.
  useEffect(
    () => () => {
      if (!isSignedInSelector(useAuthStore.getState())) setAnalyticsUserId(null);
    },
    [],
  );

  return null;
}
