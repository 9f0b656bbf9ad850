export { FeatureFlagGuard } from './FeatureFlagGuard';
/** @public */
