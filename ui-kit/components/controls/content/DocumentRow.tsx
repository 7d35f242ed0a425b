/*
 * Draws one document of a list as an icon beside a link, with an optional line below. The row
 * opens nothing itself: a press hands the document's url to the caller's `onPress`, so one
 * callback can serve the whole list.
 */
import { memo } from 'react';

import { DocumentIcon, OpenUrlIcon } from '../../../icons';
import { useReTheme } from '../../../theme';
import { PressableBox, Row, Separator, Typography } from '../../foundation';

export interface DocumentLink {
  name: string;
  url: string;
}

export interface DocumentRowProps {
  document: DocumentLink;
  onPress: (url: string) => void;
  /** For every row of a list but the last. */
  showSeparator?: boolean;
}

/**
 * memo compares the props shallowly, so a row skips a drawing only while `document` and `onPress`
 * stay the same objects; an inline callback in the parent draws it again each time.
 */
export const DocumentRow = memo(function DocumentRow({ document, onPress, showSeparator }: DocumentRowProps) {
  const { typography } = useReTheme().components.DocumentRow;
  return (
    <>
      <Row marginVertical={12} alignItems="center" paddingLeft={6} paddingVertical={3} paddingRight={3}>
        <DocumentIcon width={30} height={30} marginRight={18} />
        <PressableBox
          onPress={() => onPress(document.url)}
          accessibilityRole="link"
          accessibilityLabel={document.name}
          flexDirection="row"
          alignItems="center"
          justifyContent="space-between"
          gap={8}
          minHeight={44}
        >
          <Typography variant="bodyMedium1" flexShrink={1}>
            {document.name}
          </Typography>
          <OpenUrlIcon size={18} fill={typography} />
        </PressableBox>
      </Row>
      {showSeparator ? <Separator opacity={0.2} marginLeft={48} /> : null}
    </>
  );
});
