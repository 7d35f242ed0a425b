/*
 * Lays out documents and consents above a bar with the accept button. Data and handlers come from
 * `useRegistrationConsents`, and nothing is kept here. A tick goes from the consent list through
 * `onConsentCheck` back to that hook, which also handles the button.
 */
import { ScrollView } from 'react-native';

import { useTranslation } from '@/core/i18n';
import { AccessibilityTitle } from '@/shell/accessibility';
import {
  BottomBar,
  Box,
  PrimaryButton,
  ScrollContainer,
  scrollContainerStyles,
  Separator,
  SkeletonDoubleRowCentered,
  useReTheme,
} from '@/ui-kit';

import { RegistrationConsents } from './RegistrationConsents';
import { RegistrationDocuments } from './RegistrationDocuments';
import { useRegistrationConsents } from './useRegistrationConsents';

/** Statutes and consents: accepting them creates the account. */
export function RegisterAccountConfirmConsentsView() {
  const { t } = useTranslation('ConfirmConsentsView');
  const { separator } = useReTheme().components.Tile;
  // One flag covers the title, both lists and the button, so placeholders give way to content
  // everywhere at once.
  const { documents, consents, isLoading, onConsentCheck, onAcceptPress } = useRegistrationConsents();

  // The outer container does not scroll because the inner `ScrollView` does; the button stays
  // outside it, below even a long list.
  return (
    <ScrollContainer noScroll>
      <ScrollView contentContainerStyle={scrollContainerStyles.scrollView}>
        <Box marginBottom={48}>
          {isLoading ? (
            <SkeletonDoubleRowCentered marginTop={20} marginBottom={30} />
          ) : (
            <AccessibilityTitle>{t('Title')}</AccessibilityTitle>
          )}
        </Box>
        <RegistrationDocuments isLoading={isLoading} documents={documents} />
        <RegistrationConsents isLoading={isLoading} consents={consents} onConsentCheck={onConsentCheck} />
      </ScrollView>
      <Separator backgroundColor={separator} />
      <BottomBar>
        <PrimaryButton isLoading={isLoading} onPress={onAcceptPress}>
          {t('Accept')}
        </PrimaryButton>
      </BottomBar>
    </ScrollContainer>
  );
}
