import { useEffect } from 'react';

import { announceLater, Row, Typography, useReTheme, WarningIcon } from '@/ui-kit';

interface InvalidNoteProps {
  /** Nothing shows while this is absent. */
  children?: string;
  /** The control itself says the text, so the note is for the eye only. */
  silent?: boolean;
}

/** What is wrong with a whole section of a form. */
export function InvalidNote({ children, silent = false }: InvalidNoteProps) {
  const { contrastRed } = useReTheme().components.Typography;
  useEffect(() => {
    if (!children) return;
    const timer = announceLater(children);
    return () => clearTimeout(timer);
  }, [children]);

  if (!children) return null;
  return (
    <Row marginTop={4} gap={8} importantForAccessibility={silent ? 'no-hide-descendants' : 'auto'}>
      <WarningIcon size={15} marginTop={4} fill={contrastRed} />
      <Typography variant="bodyMedium1" color={contrastRed} flexShrink={1}>
        {children}
      </Typography>
    </Row>
  );
}
