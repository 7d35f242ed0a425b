import { lazy, Suspense, type ComponentType } from 'react';

import type { ContactFabUnauthorizedProps } from './ContactFabUnauthorized';

const Late = lazy<ComponentType<ContactFabUnauthorizedProps>>(() =>
  import('./ContactFabUnauthorized').then(
    (module) => ({ default: module.ContactFabUnauthorized }),
    // A form works without its chat: code that does not arrive must not take the screen along.
    () => ({ default: () => null }),
  ),
);

/** The button for people who are not signed in, for other features: it comes after the screen that it floats over. */
export const ContactFabUnauthorized = (props: ContactFabUnauthorizedProps) => (
  <Suspense fallback={null}>
    <Late {...props} />
  </Suspense>
);
