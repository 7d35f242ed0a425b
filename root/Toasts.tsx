import { useSafeAreaInsets } from 'react-native-safe-area-context';
import Toast from 'react-native-toast-message';

import { showLastingToast, toastConfig } from '@/ui-kit';

/** Short messages over whatever is open, clear of the system's bars. */
export function Toasts() {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <Toast
      config={toastConfig}
      type="TarvikToast"
      position="bottom"
      topOffset={top}
      bottomOffset={bottom + 40}
      onHide={showLastingToast}
    />
  );
}
