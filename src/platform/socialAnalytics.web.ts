/*
 * Ignores the keys; every recorder made here notes calls under `socialAnalytics`.
 */
import { createRecorder } from './recorder';
import type * as Phone from './socialAnalytics';

export const createSocialAnalytics: typeof Phone.createSocialAnalytics = () =>
  createRecorder<Phone.SocialAnalytics>('socialAnalytics');
