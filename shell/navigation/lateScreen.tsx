import type { ComponentType } from 'react';

import { loadTexts } from '@/core/i18n';
import { latePart } from '@/ui-kit';

import { LoadFailed } from '../screens/LoadFailed';
import { ScreenSkeleton } from '../screens/ScreenSkeleton';

/**
 * A screen whose code and texts are loaded when it first opens; a skeleton answers the press until then. A part of a
 * screen comes with a skeleton of its own.
 */
export const lateScreen = <Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  Skeleton: ComponentType = ScreenSkeleton,
) =>
  latePart<Props>(
    async () => (await Promise.all([load(), loadTexts()]))[0],
    () => <Skeleton />,
    LoadFailed,
  );
