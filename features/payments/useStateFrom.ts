import { useState } from 'react';

/** State that is made from a value, and made anew whenever that value is another one. */
export function useStateFrom<Source, State>(source: Source, make: (source: Source) => State) {
  const [held, hold] = useState(() => ({ source, state: make(source) }));
  const current = held.source === source ? held : { source, state: make(source) };
  if (current !== held) hold(current);
  return [current.state, (state: State) => hold({ source, state })] as const;
}
