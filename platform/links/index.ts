import { Linking } from 'react-native';

/** Everything behind the origin: "tarvik://tarvik/login?a=1" and "https://host/tarvik/login?a=1" give "/tarvik/login?a=1". */
const PATH = /^[a-z][a-z0-9+.-]*:\/\/(?:[^/?#]*(?=\/tarvik(?:[/?#]|$))|(?=tarvik(?:[/?#]|$)))(.*)$/i;

export function linkPath(url: string | null): string | null {
  const path = url && PATH.exec(url)?.[1];
  return path ? `/${path.replace(/^\//, '')}` : null;
}

/** The address below "/tarvik" that opened the app. */
export const getInitialLink = async (): Promise<string | null> => linkPath(await Linking.getInitialURL());

/** Addresses that arrive while the app runs. */
export function onLink(listener: (link: string) => void): () => void {
  const subscription = Linking.addEventListener('url', ({ url }) => {
    const link = linkPath(url);
    if (link) listener(link);
  });
  return () => subscription.remove();
}
