/*
 * Opens the home list with the greeting, the notifications button, the offers and the pay section.
 * useMainViewHeader supplies the name, the login subtype and the bell's behaviour, the store
 * decides on the offers, and the inbox tells whether something new has come.
 */
import { memo } from 'react';

import { useTranslation } from '@/core/i18n';
import { selectSectionsVisible, useAppSelector } from '@/core/store';
import { useNotificationSetup } from '@/shell/inbox';
import { Greeting } from '@/shell/screens';
import { Box, Row } from '@/ui-kit';

import { MainViewBanners } from '../offers/MainViewBanners';
import { NotificationsButton } from './NotificationsButton';
import { MainViewPaySection } from '../balance/MainViewPaySection';
import { SectionHeading } from './SectionHeading';
import { useMainViewHeader } from './useMainViewHeader';

/** Everything above the customer's numbers. */
export const MainViewHeader = memo(function MainViewHeader() {
  const { t } = useTranslation('MainView');
  // The heading for active subscriptions depends on isIndividualFormLogin, so other login subtypes
  // get the numbers without it.
  const { clientName, isIndividualFormLogin, permissionEnabled, openNotification } = useMainViewHeader();
  // Compares the title's translation key, not the translated text, so the check does not depend on
  // the language.
  const showsOffers = useAppSelector(selectSectionsVisible).some(({ title }) => title === 'Sections.Offers');
  const { IsNewUserNotification } = useNotificationSetup();
  return (
    <>
      <Row paddingTop={4} paddingBottom={16} gap={16}>
        <Box flex={1}>
          <Greeting name={clientName} />
        </Box>
        <NotificationsButton
          hasNew={IsNewUserNotification}
          isEnabled={permissionEnabled}
          onPress={openNotification}
        />
      </Row>
      {showsOffers && <MainViewBanners />}
      <MainViewPaySection />
      {isIndividualFormLogin && (
        <SectionHeading accessibilityRole="header">{t('Sections.ActiveSubscriptions')}</SectionHeading>
      )}
    </>
  );
});
