const { location, history } = globalThis as { location?: Location; history?: History };

const take = () => {
  if (!location || !history || !/^\/tarvik(\/|$)/.test(location.pathname)) return null;
  const link = location.pathname + location.search;
  history.replaceState(history.state, '', '/');
  return link;
};

/** Links carry codes and addresses of customers: they leave the address bar and the history before anything else runs. */
export const initialLink = take();
