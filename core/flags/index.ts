export { FeatureFlagsProvider } from './FeatureFlagsProvider';
export { type FeatureFlags, useFeatureFlag } from './useFeatureFlag';
