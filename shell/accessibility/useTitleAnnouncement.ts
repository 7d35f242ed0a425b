/*
 * Announces a text once its screen has arrived: onArrival calls back, a timer lets the delay pass,
 * and speak logs the text and hands it to announce. Without a screen reader or a text nothing is
 * set up.
 */
import { useEffect } from 'react';

import { announce, useScreenReader } from '@/platform/accessibility';
import { onArrival } from '@/platform/animation';

import { useAppNavigation } from '../navigation/routes';

/** Reads a title out once the screen that holds it has come to rest. */
export function useTitleAnnouncement(text?: string | null, delay = 1000, queue = false) {
  const navigation = useAppNavigation();
  const { isScreenReaderEnabled } = useScreenReader();

  useEffect(() => {
    if (!isScreenReaderEnabled || !text) return;
    let waiting: ReturnType<typeof setTimeout> | undefined;
    const speak = () => {
      console.info(`[useTitleAnnouncement] announcing: ${text}`);
      announce(text, { queue });
    };
    const stop = onArrival(navigation, () => {
      // A further arrival starts the wait anew, so that several in a row lead to one announcement
      // after the last.
      clearTimeout(waiting);
      if (delay > 0) waiting = setTimeout(speak, delay);
      else speak();
    });
    // Ends the listening and a wait still running, on closing and also when the text or another
    // dependency changes.
    return () => {
      stop();
      clearTimeout(waiting);
    };
  }, [navigation, isScreenReaderEnabled, text, delay, queue]);
}
