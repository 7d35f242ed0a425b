import { Linking } from 'react-native';

import { linkPath } from './linkPath';

/** The address below "/tarvik" that opened the app's window. */
export const getInitialLink = (): Promise<string | null> =>
  Linking.getInitialURL().then(linkPath, () => null);

/** Addresses that arrive while the app runs. */
export function onLink(listener: (link: string) => void): () => void {
  const subscription = Linking.addEventListener('url', ({ url }) => {
    const link = linkPath(url);
    if (link) listener(link);
  });
  return () => subscription.remove();
}
