/*
 * Draws one row of the help screen as a bordered tile with an icon, a title and an optional second
 * line.
 */
import type { ReactNode } from 'react';

import { SimpleTile, Typography } from '@/ui-kit';

export interface SectionHelpProps {
  icon: ReactNode;
  title: string;
  /**
   * Left out, the tile shows the title alone, as for the sales points.
   */
  description?: string;
  onPress: () => void;
}

/** One way to get help. */
export const SectionHelp = ({ icon, title, description, onPress }: SectionHelpProps) => (
  <SimpleTile border icon={icon} onPress={onPress}>
    <Typography variant="bodyMedium2">{title}</Typography>
    {description && <Typography variant="bodySmall1">{description}</Typography>}
  </SimpleTile>
);
