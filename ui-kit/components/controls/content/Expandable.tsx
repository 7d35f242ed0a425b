/*
 * Shows or hides its children with a toggle below them. The component keeps the open state itself:
 * `expanded` only sets its start, and a later change of that prop moves nothing. From that state
 * come the caption, the spoken name, the chevron and the announcement on opening.
 */
import { useEffect, useState } from 'react';

import { useTranslation } from '@/core/i18n';

import { useReTheme } from '../../../theme';
import { Box, Pressable, Typography, type BoxProps } from '../../foundation';
import { announceLater } from '../announceLater';
import { Glyph } from '../Glyph';

export interface ExpandableProps extends BoxProps {
  /** Open at the first drawing. */
  expanded?: boolean;
  expandText?: string;
  collapsedText?: string;
  /** Spoken when the section opens. */
  accessibilityLabel?: string;
  /** Says in the toggle's name what it opens. */
  accessibilityDescriptionHint?: string;
}

export function Expandable({
  children,
  expanded = false,
  expandText,
  collapsedText,
  accessibilityLabel,
  accessibilityDescriptionHint = '',
  ...box
}: ExpandableProps) {
  const { t } = useTranslation('common');
  const { t: tAccessible } = useTranslation('accessible');
  const { icon } = useReTheme().components.Expandable;
  const [isOpen, setOpen] = useState(expanded);

  // The caption tells what a press will do, the state how things are now: a closed section pairs
  // the expand text with `State.Collapsed`.
  const text = isOpen ? (collapsedText ?? t('Toggle.Collapse')) : (expandText ?? t('Toggle.Expand'));
  const state = tAccessible(isOpen ? 'State.Expanded' : 'State.Collapsed');

  // This also runs after the first drawing, so a section that starts open is spoken at once.
  // Closing runs it too, but stays silent.
  useEffect(() => {
    if (isOpen && accessibilityLabel) announceLater(accessibilityLabel);
    // eslint-disable-next-line react-hooks/exhaustive-deps -- spoken when the section opens, not when its text changes
  }, [isOpen]);

  // A plain string needs a Typography, as React Native draws no text outside a text element.
  // Closed children are unmounted and lose their own state.
  return (
    <Box marginTop={8} paddingTop={8} {...box}>
      {isOpen && typeof children === 'string' ? (
        <Typography variant="bodyMedium1">{children}</Typography>
      ) : (
        isOpen && children
      )}
      <Pressable
        onPress={() => setOpen(!isOpen)}
        accessibilityLabel={`${text} ${accessibilityDescriptionHint} ${state}`}
        accessibilityState={{ expanded: isOpen }}
        style={{ flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', maxWidth: '100%' }}
      >
        <Typography variant="hintText1" marginRight={4} flexShrink={1}>
          {text}
        </Typography>
        <Glyph name={isOpen ? 'chevronUp' : 'chevronDown'} size={16} color={icon} />
      </Pressable>
    </Box>
  );
}
