import { useEffect, useState } from 'react';

import { useScreenReader } from '@/platform/accessibility';

const READING_DELAY = 500;

/** A screen reader would start to read the content of a new screen before the header has told where one is. */
export function useReadable() {
  const { isScreenReaderEnabled } = useScreenReader();
  const [isReadable, setReadable] = useState(false);
  useEffect(() => {
    if (!isScreenReaderEnabled) return;
    const timer = setTimeout(() => setReadable(true), READING_DELAY);
    return () => clearTimeout(timer);
  }, [isScreenReaderEnabled]);
  return isReadable || !isScreenReaderEnabled;
}
