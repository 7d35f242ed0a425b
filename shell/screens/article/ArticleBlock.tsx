/*
 * Maps each block type to its own layout. Texts other than headers and icons go through
 * `drawMarkup`, so tags for bold, italic and underline work there. The code relies on
 * `readArticle` having dropped unknown types and unfit style values, and having made `elements` an
 * array, so it maps over them without checks.
 */
import { Image, type ImageStyle, type TextStyle } from 'react-native';

import { Box, Typography, UnorderedList, UnorderedListItem } from '@/ui-kit';
import { isWebAddress } from '@/platform/webPage/pageUrl';

import { AccessibilityTitle } from '../../accessibility/AccessibilityTitle';
import { NumberedList } from '../NumberedList';
import { drawMarkup } from './drawMarkup';
import { InfoBlockType, type InfoBlock } from './readArticle';

const { HEADER, SUBHEADER, PARAGRAPH, TEXT, UNORDERED_LIST, ORDERED_LIST, ICON } = InfoBlockType;

/** One block of an article, drawn by its type. */
export function ArticleBlock({ type, text, style: ownStyle, elements }: InfoBlock) {
  const style = ownStyle as TextStyle;
  switch (type) {
    case HEADER:
      // The text is drawn as it stands: tags in a header would be visible.
      return (
        <AccessibilityTitle marginBottom={4} style={style}>
          {text}
        </AccessibilityTitle>
      );
    case SUBHEADER:
      return (
        <Typography variant="bodyMedium2" marginBottom={32} style={style}>
          {drawMarkup(text, style, 'bodyMedium2')}
        </Typography>
      );
    // The elements are nested inside the paragraph's own `Typography`, so they flow on in the same
    // line: "Na <b>fakturze</b>" with the element " u góry." reads "Na fakturze u góry."
    case PARAGRAPH:
      return (
        <Typography variant="bodyMedium1" marginBottom={16} style={style}>
          {drawMarkup(text, style)}
          {elements.map((element, position) => (
            <Typography key={position} variant="bodyMedium1" style={element.style as TextStyle}>
              {drawMarkup(element.text, element.style as TextStyle)}
            </Typography>
          ))}
        </Typography>
      );
    case TEXT:
      return (
        <Typography variant="bodyMedium1" style={style}>
          {drawMarkup(text, style)}
        </Typography>
      );
    case UNORDERED_LIST:
      // An empty list would otherwise still render its container.
      if (elements.length === 0) return null;
      return (
        <UnorderedList textVariant="bodyMedium1" spacing={6} marginLeft={6}>
          {elements.map((element, position) => (
            <UnorderedListItem key={position}>{drawMarkup(element.text)}</UnorderedListItem>
          ))}
        </UnorderedList>
      );
    // The numbers come from `NumberedList`, which counts its direct children, so each element must
    // stay one `Box`.
    case ORDERED_LIST:
      return (
        <NumberedList marginBottom={16} disableLine>
          {elements.map((element, position) => (
            <Box key={position} marginBottom={24}>
              <Typography variant="bodyMedium1" marginBottom={4} style={element.style as TextStyle}>
                {drawMarkup(element.text, element.style as TextStyle)}
              </Typography>
            </Box>
          ))}
        </NumberedList>
      );
    case ICON:
      // For an icon the text is the image's address. Anything but a web address draws nothing.
      // React Native does not size a remote image by itself, so the size has to come from the
      // block's style.
      return isWebAddress(text) ? (
        <Image source={{ uri: text }} style={ownStyle as ImageStyle} resizeMode="contain" />
      ) : null;
  }
}
