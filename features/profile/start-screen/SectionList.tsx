/*
 * Draws one list of sections as tiles and hands each press or drag on with the section it belongs
 * to. It keeps no state: the dragged and the pressed section come in as props, so both lists can
 * react to the same drag.
 */
import type { DashboardSection } from '@/core/store';
import { Box, Column } from '@/ui-kit';

import { SectionTile } from './SectionTile';

interface SectionListProps {
  sections: DashboardSection[];
  isShown: boolean;
  dragged?: DashboardSection;
  /** The title of the section that was moved by a press. */
  pressed?: string;
  onPress: (section: DashboardSection) => void;
  onDrag: (section: DashboardSection | undefined) => void;
  onDrop: (section: DashboardSection, y: number) => void;
}

/** One of the two lists, with a place at its end for what is dragged from the other. */
export function SectionList({
  sections,
  isShown,
  dragged,
  pressed,
  onPress,
  onDrag,
  onDrop,
}: SectionListProps) {
  // Sections are told apart by title, which is the React key as well, so a title must be unique in
  // the list. The list that holds the dragged section is raised, or its tile could pass beneath
  // the other list.
  const holds = (title?: string) => sections.some((section) => section.title === title);
  // With A and B in this list, dragging C gives true and colours the border below; dragging A
  // gives false.
  const isReceptive = dragged !== undefined && !holds(dragged.title);
  return (
    <Column gap={8} zIndex={holds(dragged?.title) ? 1 : 0}>
      {sections.map((section) => (
        <Box key={section.title} zIndex={section.title === dragged?.title ? 1 : 0}>
          <SectionTile
            section={section}
            isShown={isShown}
            isFocused={section.title === pressed}
            onPress={() => onPress(section)}
            drag={{
              onStart: () => onDrag(section),
              onDrop: (y) => onDrop(section, y),
              onEnd: () => onDrag(undefined),
            }}
          />
        </Box>
      ))}
      <Box
        minHeight={68}
        borderWidth={2}
        borderStyle="dashed"
        borderRadius={4}
        borderColor={isReceptive ? 'greenOne' : 'transparent'}
      />
    </Column>
  );
}
