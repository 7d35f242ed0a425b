/*
 * Draws a title above its content and joins both into one label for the screen reader. The inner
 * texts are marked as not important for accessibility, so that they are not read a second time.
 */
import type { ReactNode } from 'react';

import type { InformationTileTokens } from '../../../theme';
import { Column, Row, Typography } from '../../foundation';

interface InformationTextProps {
  title?: string;
  content?: ReactNode;
  theme: InformationTileTokens;
  marginTop: number;
}

/** Title and content, read as one text. */
export function InformationText({ title, content, theme, marginTop }: InformationTextProps) {
  // Only a string can join the label: "Oferta" and "Nowa" give "Oferta, Nowa". For an element
  // `text` stays empty, the label is undefined and the element is drawn as it is.
  const text = typeof content === 'string' ? content : '';
  // A drawn content says itself what it says.
  const label = content && !text ? undefined : `${title ?? ''}, ${text}`;
  return (
    <Column importantForAccessibility="yes" accessibilityRole="text" accessibilityLabel={label}>
      <Row marginTop={marginTop}>
        <Typography
          variant="bodyMedium2"
          color={theme.header.color}
          flexShrink={1}
          importantForAccessibility="no"
        >
          {title}
        </Typography>
      </Row>
      {content ? (
        <Row marginBottom={2}>
          {text ? (
            <Typography
              variant="bodyMedium1"
              color={theme.content.color}
              flexShrink={1}
              importantForAccessibility="no"
            >
              {text}
            </Typography>
          ) : (
            content
          )}
        </Row>
      ) : null}
    </Column>
  );
}
