/*
 * Shows what the customer can do with money left on the account: an explanation, numbered options
 * and a button to the refund form. The texts, apart from the button's, come ready from
 * `useFreeFunds`, so the screen need not know whether the operator or the app wrote them. Links
 * inside an option are drawn by `drawLinks` and come back through `open`.
 */
import { useTranslation } from '@/core/i18n';
import { AccessibilityTitle } from '@/shell/accessibility';
import { NumberedList, useOpenUrl } from '@/shell/screens';
import { Box, Column, Logo, PrimaryButton, ScrollContainer, Typography, UnorderedList } from '@/ui-kit';

import { drawLinks } from './drawLinks';
import { useFreeFunds } from './useFreeFunds';

/** What can be done with money that is left on the account, or was paid too much. */
export function FreeFundsView() {
  const { t } = useTranslation('FreeFundsView');
  const { content, isPrepaid, openRefundForm } = useFreeFunds();
  const { onOpenDocumentPress } = useOpenUrl();
  // The address is undefined for a link that has no `href`, and is handed on as it is.
  const open = (url?: string) => onOpenDocumentPress({ url, displayMode: 'WebView' });

  // The list of reasons needs both a prepaid number and content that has one: `contentItem` sent
  // for another type of number is not shown.
  return (
    <ScrollContainer>
      <Logo variant="horizontal" width={111} height={32} />
      <AccessibilityTitle marginTop={32}>{content.title}</AccessibilityTitle>
      <Typography variant={isPrepaid ? 'bodyMedium2' : 'bodyMedium1'} marginTop={isPrepaid ? 16 : 8}>
        {content.content}
      </Typography>
      {isPrepaid && content.contentItem && (
        <UnorderedList marginTop={12} marginHorizontal={24} spacing={8}>
          {content.contentItem.map((reason) => reason.content)}
        </UnorderedList>
      )}
      <Typography variant="introText2" accessibilityRole="header" marginTop={48} marginBottom={16}>
        {content.optionsTitle}
      </Typography>
      <NumberedList>
        {content.options.map((option, position) => (
          <Column key={position}>
            <Typography variant="bodyLarge1" marginBottom={4}>
              {option.title}
            </Typography>
            <Typography variant="bodySmall1">{drawLinks(option.content, open)}</Typography>
          </Column>
        ))}
      </NumberedList>
      <Box flexGrow={1} minHeight={24} />
      <PrimaryButton onPress={openRefundForm}>{t('Button')}</PrimaryButton>
    </ScrollContainer>
  );
}
