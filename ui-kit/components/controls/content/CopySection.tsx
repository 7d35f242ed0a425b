/*
 * Draws a caption with a copy icon as one pressable. A press writes `text` to the clipboard, and
 * only after that write has succeeded does the shared confirmation show the toast text and speak
 * it.
 */
import { copyText as writeToClipboard } from '@/platform/clipboard';

import { CopyIcon } from '../../../icons';
import { useReTheme } from '../../../theme';
import { Pressable, Row, Typography, withText } from '../../foundation';
import { confirmDone } from '../confirmation';

export interface CopySectionProps {
  /** What is copied. */
  text: string;
  /**
   * The visible caption, in spite of its name: it never reaches the clipboard.
   */
  copyText: string;
  /** Shown and spoken once the text is copied. */
  copyTextToast: string;
  accessibilityLabel: string;
}

async function handleOnCopyPress(text: string, title: string) {
  try {
    // The await is what brings a rejected write into the catch below; without it the toast would
    // appear for a failed copy, too.
    await writeToClipboard(text);
  } catch {
    return; // nothing was copied, so nothing is confirmed
  }
  confirmDone(title);
}

export function CopySection({ text, copyText, copyTextToast, accessibilityLabel }: CopySectionProps) {
  const { contrastGreenTwo } = useReTheme().components.Typography;
  return (
    <Pressable
      onPress={() => void handleOnCopyPress(text, copyTextToast)}
      accessibilityLabel={accessibilityLabel}
    >
      <Row maxWidth={withText(125)} alignItems="center" justifyContent="center" flexWrap="wrap-reverse">
        <Typography
          variant="bodyMedium1"
          color={contrastGreenTwo}
          marginRight={5}
          textAlign="center"
          flexShrink={1}
        >
          {copyText}
        </Typography>
        <CopyIcon width={24} height={24} />
      </Row>
    </Pressable>
  );
}
