import { useEffect } from 'react';

import { WarningIcon } from '../../../icons';
import { useReTheme } from '../../../theme';
import { Row, Typography } from '../../foundation';
import { announceLater } from '../announceLater';

export interface InvalidMessageCheckboxProps {
  errorMessage: string;
  isInvalid?: boolean;
  /** What the message is about; spoken before it. */
  consent?: string;
  accessible?: boolean;
  /** By which the box names the message as its description. */
  nativeID?: string;
}

export function InvalidMessageCheckbox({
  errorMessage,
  isInvalid,
  consent = '',
  accessible,
  nativeID,
}: InvalidMessageCheckboxProps) {
  const { contrastRed } = useReTheme().components.Typography;

  useEffect(() => {
    if (isInvalid && accessible) announceLater(`${consent}, ${errorMessage}`);
    // eslint-disable-next-line react-hooks/exhaustive-deps -- spoken when the box becomes invalid, not when texts change
  }, [isInvalid]);

  return (
    <Row
      nativeID={nativeID}
      marginTop={5}
      alignItems="center"
      importantForAccessibility="no-hide-descendants"
    >
      <WarningIcon size={16} alignSelf="flex-start" marginRight={8} marginTop={4} fill={contrastRed} />
      <Typography variant="bodyMedium1" color={contrastRed} flexShrink={1}>
        {errorMessage}
      </Typography>
    </Row>
  );
}
