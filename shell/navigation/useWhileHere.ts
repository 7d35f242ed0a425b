import { useAppNavigation } from './routes';

/** For buttons that close a screen: on a busy phone a second press comes before it has gone, and would close the next one. */
export function useWhileHere() {
  const navigation = useAppNavigation();
  return (leave: () => void) => () => {
    if (navigation.isFocused()) leave();
  };
}
