import { Trans, useTranslation } from '@/core/i18n';
import { useNotificationSetup } from '@/shell/push';
import { Box, Row, Typography } from '@/ui-kit';

import { NotificationsButton } from './NotificationsButton';
import { SectionHeading } from './SectionHeading';
import { useMainViewHeader } from './useMainViewHeader';

function Greeting({ name }: { name?: string }) {
  const { t } = useTranslation('MainView');
  return (
    <Typography variant="headline3" accessibilityRole="header">
      {name ? (
        <Trans
          ns="MainView"
          i18nKey="Welcome"
          values={{ name }}
          components={[<Typography key="0" />, <Typography key="1" variant="headline4" />]}
        />
      ) : (
        t('NonNameWelcome')
      )}
    </Typography>
  );
}

/** Everything above the customer's numbers. */
export function MainViewHeader() {
  const { t } = useTranslation('MainView');
  const { clientName, isIndividualFormLogin, permissionEnabled, openNotification } = useMainViewHeader();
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
      {isIndividualFormLogin && (
        <SectionHeading accessibilityRole="header">{t('Sections.ActiveSubscriptions')}</SectionHeading>
      )}
    </>
  );
}
