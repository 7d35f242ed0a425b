import { latePart } from '../waiting/latePart';
import type { ParsedListProps } from './ParsedList';

// The parser weighs more than the rest of the kit's parts together: it comes with the first list.
const ParsedList = latePart(
  async () => (await import('./ParsedList')).ParsedList,
  () => null,
);

export const ParseableUnorderedList = (props: ParsedListProps) =>
  props.text ? <ParsedList {...props} /> : null;
