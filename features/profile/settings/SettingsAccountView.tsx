/*
 * Shows the settings screen as titled sections of tiles, each tile leading to another screen or to
 * the system's own settings. The small components at the top give sections and tiles one look, and
 * the screen fills them with texts and handlers. The avatar tile may change the account context
 * before it navigates, and the pay-TV section decides for itself whether it appears.
 */
import type { ReactNode } from 'react';

import { useChangeContext } from '@/core/accounts';
import { useTranslation } from '@/core/i18n';
import { useSevraBox } from '@/features/care';
import { openAppSettings } from '@/platform/appLinks';
import { AccessibilityTitle } from '@/shell/accessibility';
import { useAppNavigation } from '@/shell/navigation';
import {
  CircledHomeIcon,
  CircledProfileIcon,
  Column,
  RuvudOruNoCopyIcon,
  ScrollContainer,
  Tile,
  Typography,
  type IconProps,
} from '@/ui-kit';

import { useNotificationSettings } from './useNotificationSettings';

const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <Column gap={8} marginTop={32}>
    <Typography variant="bodyMedium2" accessibilityRole="header">
      {title}
    </Typography>
    {children}
  </Column>
);

/**
 * Icon is the component itself, not a finished element: Setting renders it, and passes it no
 * props.
 */
interface SettingProps {
  Icon: (props: IconProps) => ReactNode;
  title: string;
  onPress: () => void;
}

const Setting = ({ Icon, title, onPress }: SettingProps) => (
  <Tile>
    <Tile.Header leftIcon={<Icon />} alignItems="center" onPress={onPress}>
      <Typography variant="bodySmall1">{title}</Typography>
    </Tile.Header>
  </Tile>
);

/**
 * Setting gives its icon no props, so the size is bound here. At module level the component keeps
 * its identity between renders and is not mounted anew.
 */
const PayTvIcon = () => <RuvudOruNoCopyIcon size={36} />;

/**
 * Renders nothing, heading included, unless useSevraBox reports a setup, so the screen can place
 * it without a condition.
 */
function SevraBoxSection() {
  const { t } = useTranslation('SettingsAccountView');
  const { hasSevraBoxSetup, sevraBoxSetupProcess } = useSevraBox();
  return hasSevraBoxSetup ? (
    <Section title={t('Section.SevraBox.Title')}>
      <Setting Icon={PayTvIcon} title={t('Section.SevraBox.Description')} onPress={sevraBoxSetupProcess} />
    </Section>
  ) : null;
}

/** What the customer can set in the app itself. */
export function SettingsAccountView() {
  const { t } = useTranslation('SettingsAccountView');
  const navigation = useAppNavigation();
  const context = useChangeContext();
  const openNotificationSettings = useNotificationSettings();

  // The context is cleared before the navigation, so that the avatar's screen opens without a
  // number. With one number, such as 48600100101, the context stays as it is; with two, its msisdn
  // becomes undefined.
  const changeAvatar = () => {
    // With a choice of numbers, the avatar's screen starts with that choice.
    if (context.msisdns.length > 1) context.clearContext();
    navigation.navigate('ChangeAvatarView');
  };

  return (
    <ScrollContainer>
      <AccessibilityTitle>{t('Title')}</AccessibilityTitle>
      <Section title={t('Section.Contact.Title')}>
        <Setting
          Icon={CircledProfileIcon}
          title={t('Section.Contact.Description')}
          onPress={() => void openAppSettings().catch(() => undefined)}
        />
      </Section>
      <Section title={t('Section.ConfigureMainPage.Title')}>
        <Setting
          Icon={CircledHomeIcon}
          title={t('Section.ConfigureMainPage.Description')}
          onPress={() => navigation.navigate('SectionsMenuConfigurationView')}
        />
        <Setting
          Icon={CircledProfileIcon}
          title={t('Section.ChangeAvatar.Description')}
          onPress={changeAvatar}
        />
      </Section>
      <Section title={t('Section.PushNotificationMainPage.Title')}>
        <Setting
          Icon={CircledHomeIcon}
          title={t('Section.PushNotificationMainPage.Description')}
          onPress={openNotificationSettings}
        />
      </Section>
      <SevraBoxSection />
    </ScrollContainer>
  );
}
