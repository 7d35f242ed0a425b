/** Each thing once, told apart by its key: the operator may send the same account or number twice. */
export const withoutRepeats = <Item>(items: readonly Item[], keyOf: (item: Item) => string) => [
  ...new Map(items.map((item) => [keyOf(item), item])).values(),
];
