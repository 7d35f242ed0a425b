import { startI18n } from '@/core/i18n';
import { holdSplash } from '@/platform/splash';

// Once per process, before anything is drawn.
startI18n().then(
  () => console.info('Correctly created i18n configuration'),
  (error: unknown) => console.error('Failed to get t:', error),
);
void holdSplash();
