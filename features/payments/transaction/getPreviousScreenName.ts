interface Route {
  name: string;
  state?: { type?: string; history?: readonly unknown[] };
}

const hasKey = (entry: unknown): entry is { key: string } =>
  typeof entry === 'object' && entry !== null && 'key' in entry && typeof entry.key === 'string';

/** The screen from which the current one was opened; of the tabs, the one that was shown last. */
export function getPreviousScreenName({ routes = [] }: { routes?: readonly Route[] }) {
  const previous = routes.at(-2);
  if (!previous) return 'no_route_history';
  const lastTab = previous.state?.type === 'tab' ? previous.state.history?.at(-1) : undefined;
  // A tab's key is its name and a random part.
  return hasKey(lastTab) ? lastTab.key.replace(/-.*/, '') : previous.name;
}
