/*
 * Draws the suggestions under a field as a scrolling list and marks the one reached by the arrow
 * keys. It holds no state: `active` comes from outside, a touch is reported through `onTouch`, and
 * a completed press through `onChoose`. The options cannot take keyboard focus, which stays with
 * the field.
 */
import { Dimensions, ScrollView } from 'react-native';

import { useReTheme } from '../../../theme';
import { Box, Pressable, Separator, Typography } from '../../foundation';

export interface Suggestion {
  id: string;
  title: string;
}

interface SuggestionListProps {
  nativeID: string;
  suggestions: readonly Suggestion[];
  /** The one that the arrow keys have reached. */
  active: number;
  /**
   * Receives the title, not the id, so two suggestions with one title cannot be told apart here.
   */
  onChoose: (title: string) => void;
  /**
   * Touch and pointer events both call this, so one contact may call it twice.
   */
  onTouch: () => void;
}

const listbox = { role: 'listbox' } as object; // a role that only a browser knows

/**
 * The field names its active option by the same id, such as "list-2" for index 2 of "list".
 */
export const optionId = (listId: string, index: number) => `${listId}-${index}`;

/** In a browser the list follows the arrow keys; a phone has no such call. */
const keepInView = (option: unknown) =>
  (option as { scrollIntoView?: (place: object) => void } | null)?.scrollIntoView?.({ block: 'nearest' });

/**
 * An `active` of -1 matches no option. `keepInView` is one constant function, so React calls it
 * when an option becomes active, not on each render.
 */
export function SuggestionList({ nativeID, suggestions, active, onChoose, onTouch }: SuggestionListProps) {
  const { background, border } = useReTheme().components.AutoCompleteInput;
  return (
    <Box
      marginTop={4}
      marginBottom={16}
      backgroundColor={background}
      borderColor={border}
      borderWidth={2}
      onTouchStart={onTouch}
      onPointerDown={onTouch}
    >
      <ScrollView
        style={{ maxHeight: 0.3 * Dimensions.get('window').height }}
        keyboardShouldPersistTaps="handled"
        nestedScrollEnabled
        {...listbox}
        nativeID={nativeID}
      >
        {suggestions.map(({ id, title }, index) => (
          <Box
            key={id}
            ref={index === active ? keepInView : undefined}
            backgroundColor={index === active ? border : undefined}
          >
            {index > 0 ? <Separator /> : null}
            <Pressable
              onPress={() => onChoose(title)}
              focusable={false}
              role="option"
              nativeID={optionId(nativeID, index)}
              aria-selected={index === active}
            >
              <Typography variant="bodyMedium1" margin={16}>
                {title}
              </Typography>
            </Pressable>
          </Box>
        ))}
      </ScrollView>
    </Box>
  );
}
