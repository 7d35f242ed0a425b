import type { Page } from '@playwright/test';

import { expect } from './journey';

interface Fiber {
  child: Fiber | null;
  sibling: Fiber | null;
  memoizedProps?: { value?: { navigate?: (route: string) => void; getState?: unknown } };
}

/** Opens the security settings by their route, until the profile's menu leads there. */
export async function openSecurity(page: Page) {
  await expect(page.getByText('Numery należące do Ciebie')).toBeVisible();
  await page.evaluate(() => {
    const root = document.getElementById('root') as unknown as Record<string, Fiber>;
    const key = Object.keys(root).find((name) => name.startsWith('__reactContainer$'))!;
    const findNavigation = (fiber: Fiber | null): ((route: string) => void) | undefined => {
      if (!fiber) return undefined;
      const value = fiber.memoizedProps?.value;
      if (value?.navigate && value.getState) return value.navigate;
      return findNavigation(fiber.child) ?? findNavigation(fiber.sibling);
    };
    findNavigation(root[key]!)!('SecurityView');
  });
  await expect(page.getByRole('heading', { name: 'Bezpieczeństwo' }).first()).toBeVisible();
}
