import { useFocusEffect } from '@react-navigation/native';

import { lockOrientation, unlockOrientation } from '@/platform/orientation';
import { ScrollContainer, SplashAnimation, useAppTheme } from '@/ui-kit';

import { useSplashScreen } from './useSplashScreen';

const ignore = () => undefined;

/** The picture is drawn for an upright screen. A device that cannot keep still shows it all the same. */
const keepUpright = () => {
  lockOrientation().catch(ignore);
  return () => void unlockOrientation().catch(ignore);
};

/** The gate at the start: a short animation, then the area that the customer belongs to. */
export function SplashScreenView() {
  const { progress, loggedIn } = useSplashScreen();
  const { isDark } = useAppTheme();
  useFocusEffect(keepUpright);
  if (loggedIn) return null;
  return (
    <ScrollContainer noScroll>
      <SplashAnimation progress={progress} isDark={isDark} />
    </ScrollContainer>
  );
}
