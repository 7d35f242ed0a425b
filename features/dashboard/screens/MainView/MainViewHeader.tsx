/*
 * Opens the list with the greeting, the button for notifications and the section for payments. The
 * heading for the active subscriptions belongs to the rows that follow, but is drawn here, since
 * the first section of rows comes without one.
 */
import { useTranslation } from '@/core/i18n';
import { useNotificationSetup } from '@/shell/push';
import { Greeting } from '@/shell/screens';
import { Box, Row } from '@/ui-kit';

import { NotificationsButton } from './NotificationsButton';
import { MainViewPaySection } from './pay/MainViewPaySection';
import { SectionHeading } from './SectionHeading';
import { useMainViewHeader } from './useMainViewHeader';

/** Everything above the customer's numbers. */
export function MainViewHeader() {
  const { t } = useTranslation('MainView');
  const { clientName, isIndividualFormLogin, permissionEnabled, openNotification } = useMainViewHeader();
  const { IsNewUserNotification } = useNotificationSetup();
  // The greeting takes the width that the button leaves. The payment section gets no props and
  // sees to its own data, while the heading depends on the kind of login.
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
      <MainViewPaySection />
      {isIndividualFormLogin && (
        <SectionHeading accessibilityRole="header">{t('Sections.ActiveSubscriptions')}</SectionHeading>
      )}
    </>
  );
}
