export { FeatureFlagGuard } from './FeatureFlagGuard';
/** @public */
export { FeatureFlagGuardBehaviour } from './FeatureFlagGuard';
