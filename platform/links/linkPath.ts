/** Everything behind the origin: "tarvik://tarvik/login?a=1" and "https://host/tarvik/login?a=1" give "/tarvik/login?a=1". */
const PATH = /^[a-z][a-z0-9+.-]*:\/\/(?:[^/?#]*(?=\/tarvik(?:[/?#]|$))|(?=tarvik(?:[/?#]|$)))(.*)$/i;

export function linkPath(url: string | null): string | null {
  const path = url && PATH.exec(url)?.[1];
  return path ? `/${path.replace(/^\//, '')}` : null;
}
