export { FeatureFlagGuard } from './FeatureFlagGuard';
