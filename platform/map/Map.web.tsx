import { Drawing } from './Drawing';
import { Sized } from './Sized';
import type { MapProps } from './types';

/** A drawing of the country in place of a map service: it can be pushed and magnified, and needs no network. */
export const Map = (props: MapProps) => <Sized>{(size) => <Drawing {...props} size={size} />}</Sized>;
