import { useEffect, type ReactNode } from 'react';

import { WarningIcon } from '../../../icons';
import { useReTheme } from '../../../theme';
import { Box, Row, Typography } from '../../foundation';
import { announceLater } from '../announceLater';

interface InvalidMessageProps {
  children: ReactNode;
  isInvalid?: boolean;
  /** False keeps the message from being spoken. */
  accessible?: boolean;
  /** By which the field names the message as its description. */
  nativeID?: string;
}

export function InvalidMessage({ children, isInvalid, accessible = true, nativeID }: InvalidMessageProps) {
  const { contrastRed } = useReTheme().components.Typography;
  const text = typeof children === 'string' ? children : '';

  useEffect(() => {
    if (!accessible || !isInvalid || !text) return;
    const timer = announceLater(text);
    return () => clearTimeout(timer);
    // eslint-disable-next-line react-hooks/exhaustive-deps -- another text on a field that stays invalid is not spoken
  }, [isInvalid]);

  return (
    <Row marginTop={8} gap={8} nativeID={nativeID}>
      <WarningIcon size={16} marginTop={4} fill={contrastRed} />
      {text ? (
        <Box flex={1}>
          <Typography variant="bodyMedium1" color={contrastRed} importantForAccessibility="no">
            {text}
          </Typography>
        </Box>
      ) : (
        children
      )}
    </Row>
  );
}
