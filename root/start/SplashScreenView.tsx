import { ScrollContainer, SplashAnimation, useAppTheme } from '@/ui-kit';

import { useSplashScreen } from './useSplashScreen';

/** The gate at the start: a short animation, then the area that the customer belongs to. */
export function SplashScreenView() {
  const { progress, loggedIn } = useSplashScreen();
  const { isDark } = useAppTheme();
  if (loggedIn) return null;
  return (
    <ScrollContainer noScroll>
      <SplashAnimation progress={progress} isDark={isDark} />
    </ScrollContainer>
  );
}
