/*
 * Lets the customer tick documents and order duplicates of them in one go. The list comes from
 * useDuplicates, the ticks are kept in local state as references, and useDuplicateDocument sends
 * the order and decides what is shown next. List and ticks are matched again on each render by id
 * and type.
 */
import { useState } from 'react';

import { useTranslation } from '@/core/i18n';
import { AccessibilityTitle } from '@/shell/accessibility';
import type { ScreenProps } from '@/shell/navigation';
import { Box, CheckBox, Column, PrimaryButton, ScrollContainer, Typography } from '@/ui-kit';

import { isSameDocument, type DuplicateDocumentRef } from './duplicateRules';
import { useDocumentKind } from '../documents/useDocumentKind';
import { useDuplicateDocument } from './useDuplicateDocument';
import { useDuplicates } from './useDuplicates';

/** Which documents the customer wants to have again. */
export function DuplicateDocumentView({ route }: ScreenProps<'DuplicateDocumentView'>) {
  const { t } = useTranslation('DuplicateDocumentView');
  const getKind = useDocumentKind();
  const { ofBill, ofInvoice } = useDuplicates();
  const { order, isOrdering } = useDuplicateDocument();
  const [choice, setChoice] = useState<DuplicateDocumentRef[]>([]);

  // The documents of the invoice are offered only if the route asks for them and there are some.
  // With docType INVOICE and an empty ofInvoice, the list of the whole bill is offered instead.
  const offered = route.params?.docType === 'INVOICE' && ofInvoice.length > 0 ? ofInvoice : ofBill;
  const isChosen = (document: DuplicateDocumentRef) => choice.some((one) => isSameDocument(one, document));
  // Filtering the offer instead of the choice drops a tick whose document is no longer offered,
  // for instance after it was ordered. The references are also sent in the order of the list, not
  // in the order of the taps.
  const chosen = offered.filter(isChosen);
  const toggle = (document: DuplicateDocumentRef) =>
    setChoice(
      isChosen(document) ? choice.filter((one) => !isSameDocument(one, document)) : [...choice, document],
    );

  return (
    <ScrollContainer>
      <AccessibilityTitle marginBottom={16}>{t('Title')}</AccessibilityTitle>
      <Typography variant="bodyMedium1" marginBottom={24}>
        {t('Description')}
      </Typography>
      <Column gap={8}>
        {offered.map((document) => {
          const kind = getKind(document.type);
          return (
            <CheckBox
              key={`${document.type} ${document.id}`}
              framed
              checked={isChosen(document)}
              accessibilityLabel={kind}
              onPress={() => toggle(document)}
            >
              <Typography variant="bodyMedium1">{kind}</Typography>
            </CheckBox>
          );
        })}
      </Column>
      <Box flexGrow={1} minHeight={24} />
      <PrimaryButton disabled={chosen.length === 0} isLoading={isOrdering} onPress={() => order(chosen)}>
        {t('OrderButton')}
      </PrimaryButton>
    </ScrollContainer>
  );
}
