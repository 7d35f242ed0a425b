/*
 * Keeps the open state and active option of a suggestion list and turns key presses into moves,
 * choices or closing. The field takes `fieldProps`, the list takes `touch`, and both share
 * `listId`. Leaving the field closes the list after a delay, unless a touch on the list was noted
 * meanwhile.
 */
import { useEffect, useId, useRef, useState } from 'react';
import type { TextInputProps } from 'react-native';

import { optionId, type Suggestion } from './SuggestionList';

const BLUR_DELAY = 200;

/** When the list under a field is open, and how the arrow keys move in it. */
export function useSuggestions(
  all: readonly Suggestion[] | null | undefined,
  choose: (title: string) => void,
) {
  const listId = useId();
  const [isOpen, setOpen] = useState(false);
  const [active, setActive] = useState(-1);
  const isTouched = useRef(false);
  const closing = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(closing.current), []);

  const suggestions = (isOpen && all) || [];
  // Clears the noted touch as well; left standing, it would keep the next blur from closing the
  // list.
  const toggle = (opens: boolean) => {
    setOpen(opens);
    setActive(-1);
    isTouched.current = false;
  };

  const onKeyPress: TextInputProps['onKeyPress'] = (event) => {
    const { key } = event.nativeEvent;
    const step = { ArrowDown: 1, ArrowUp: -1 }[key];
    const chosen = suggestions[active];
    if (suggestions.length === 0) return;
    // Adding the length keeps the sum from going negative: among three, Up from 0 gives 2 and Down
    // from 2 gives 0.
    if (step) setActive((active + step + suggestions.length) % suggestions.length);
    else if (key === 'Enter' && chosen) choose(chosen.title);
    else if (key === 'Escape') toggle(false);
    else return;
    // Reached only by keys handled above. Enter without an active option returns earlier and still
    // submits the field.
    event.preventDefault();
  };

  const fieldProps = {
    role: 'combobox',
    'aria-expanded': suggestions.length > 0,
    'aria-controls': suggestions.length > 0 ? listId : undefined,
    'aria-autocomplete': 'list',
    'aria-activedescendant': suggestions[active] ? optionId(listId, active) : undefined,
    onKeyPress,
  } as TextInputProps;

  return {
    suggestions,
    active,
    listId,
    fieldProps,
    toggle,
    /** A press on the list takes the focus from the field before it chooses. */
    touch: () => {
      isTouched.current = true;
    },
    leave: () => {
      closing.current = setTimeout(() => {
        if (!isTouched.current) toggle(false);
      }, BLUR_DELAY);
    },
  };
}
