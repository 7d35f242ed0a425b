/*
 * Serves the page on which the kit and the store are measured. Once the stored state is back,
 * `Parts` mounts and puts its functions on `globalThis.measures`, where the benchmark calls them
 * from outside. With `#plain` in the address the page shows the plain pages instead, without the
 * store's gate or the theme.
 */
import { registerRootComponent } from 'expo';
import { useEffect, useState, type ReactElement } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { persistStore } from 'redux-persist';
import { PersistGate } from 'redux-persist/integration/react';

import { addNotification, createStore, persistor, store } from '@/core/store';
import { Box, reDarkTheme, reLightTheme, ThemeProvider, Typography } from '@/ui-kit';

import { PlainPages } from './plainPages';

const { flushSync } = require('react-dom') as { flushSync: (change: () => void) => void };

const COUNT = 1000;
const styles = StyleSheet.create({
  box: { padding: 8, backgroundColor: '#FFFFFF' },
  text: { fontFamily: 'Qenta_Text-Regular', fontSize: 16, lineHeight: 24, color: '#000000' },
});

/** Parts of the kit, and the plain ones that look the same. */
const parts = {
  View: (key: number) => <View key={key} style={styles.box} />,
  Box: (key: number) => <Box key={key} padding={8} backgroundColor="white" />,
  Text: (key: number) => (
    <Text key={key} style={styles.text}>
      {key}
    </Text>
  ),
  Typography: (key: number) => (
    <Typography key={key} variant="bodyMedium1">
      {key}
    </Typography>
  ),
};

export interface PageMeasures {
  /** Milliseconds until a thousand of them are drawn and laid out. */
  draw: (part: keyof typeof parts) => number;
  /** Fills the inbox as push messages do, and stores it. */
  fillInbox: (length: number) => Promise<void>;
  /** Milliseconds until a new store holds what was stored, and how many messages it then has. */
  restore: () => Promise<{ time: number; messages: number }>;
}

declare global {
  var measures: PageMeasures | undefined;
}

async function fillInbox(length: number) {
  for (let i = 0; i < length; i++) {
    const payload = {
      title: `Wiadomość ${i}`,
      body: 'Twój pakiet danych kończy się za 3 dni. Doładuj konto.',
    };
    store.dispatch(addNotification({ messageId: String(i), isNew: true, payload }));
  }
  // The store's writes are put off, so without this a `restore` right after could find only part
  // of the messages.
  await persistor.flush();
}

async function restore() {
  const start = performance.now();
  const next = createStore();
  const restored = await new Promise<ReturnType<typeof persistStore>>((resolve) => {
    // The callback runs once the stored state is in the new store, and by then `opened` is set.
    const opened = persistStore(next, null, () => resolve(opened));
  });
  const time = performance.now() - start;
  // Keeps this extra store from persisting anything further beside the app's own. It comes after
  // the time is taken, so it does not count.
  restored.pause();
  return { time, messages: next.getState().notifications.inbox.length };
}

function Parts() {
  const [shown, show] = useState<ReactElement[]>([]);
  const draw = (part: keyof typeof parts) => {
    // Empties the view before the clock starts. Otherwise the removal of the former parts would
    // count too, and parts of the same kind would be kept by their keys instead of drawn anew.
    flushSync(() => show([]));
    const start = performance.now();
    flushSync(() => show(Array.from({ length: COUNT }, (_, key) => parts[part](key))));
    // Asking for a size makes the browser lay the page out now, so that the layout falls within
    // the time.
    document.body.getBoundingClientRect();
    return performance.now() - start;
  };
  useEffect(() => {
    globalThis.measures = { draw, fillInbox, restore };
  }, []);
  return (
    <ThemeProvider lightTheme={reLightTheme} darkTheme={reDarkTheme}>
      <View>{shown}</View>
    </ThemeProvider>
  );
}

const Page = () =>
  globalThis.location.hash === '#plain' ? (
    <PlainPages />
  ) : (
    <PersistGate persistor={persistor}>
      <Parts />
    </PersistGate>
  );

registerRootComponent(Page);
