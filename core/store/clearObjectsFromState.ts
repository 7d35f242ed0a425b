import type { ResetRule } from './resetRules';
import type { StoreState } from './storeState';

type Node = Record<string, unknown>;

const isNode = (value: unknown): value is Node => typeof value === 'object' && value !== null;

/** Every path of a nested record, each before those below it. */
export function getKeys(object: object, prefix = ''): string[] {
  return Object.entries(object).flatMap(([key, value]: [string, unknown]) => {
    const path = prefix === '' ? key : `${prefix}.${key}`;
    return isNode(value) ? [path, ...getKeys(value, path)] : [path];
  });
}

/** The node without what lies at the path; what is on the way is copied, never changed. */
function without(node: Node, [key = '', ...deeper]: string[]): Node {
  const below = node[key];
  if (below === undefined || (deeper.length > 0 && !isNode(below))) return node;
  const copy = (Array.isArray(node) ? [...(node as unknown[])] : { ...node }) as Node;
  if (deeper.length > 0) copy[key] = without(below as Node, deeper);
  else delete copy[key];
  return copy;
}

export function clearObjectsFromState(state: StoreState, rule: ResetRule): Partial<StoreState> {
  const { objects } = rule;
  const related = (path: string) =>
    objects.some((kept) => kept === path || kept.startsWith(`${path}.`) || path.startsWith(`${kept}.`));
  const paths =
    rule.objectListStrategy === 'include' ? objects : getKeys(state).filter((path) => !related(path));
  return paths.reduce<Node>((cleared, path) => without(cleared, path.split('.')), { ...state });
}
