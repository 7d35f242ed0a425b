import { useTranslation } from '@/core/i18n';
import { selectSsoLoginSubtype, SSOLoginSubtype, useAppSelector } from '@/core/store';
import { AccessibilityTitle } from '@/shell/accessibility';
import { useAppNavigation } from '@/shell/navigation';
import {
  Column,
  KeyIcon,
  PhoneIcon,
  PinIcon,
  RefreshIcon,
  ScrollContainer,
  Switch,
  Tile,
  Typography,
} from '@/ui-kit';

import { ContactIcon } from './ContactIcon';
import { SecurityTile } from './SecurityTile';
import { useBiometricsSettings } from './useBiometricsSettings';
import { useTwoStepsVerificationTile } from './useTwoStepsVerificationTile';

/** Ways to sign in, devices that the account trusts, and where codes go. */
export function SecurityView() {
  const { t } = useTranslation('SecurityView');
  const navigation = useAppNavigation();
  const isPerson = useAppSelector(selectSsoLoginSubtype) === SSOLoginSubtype.INDIVIDUAL;
  const { biometricsOption: method, biometricsSaved, pinSaved, ...settings } = useBiometricsSettings();
  const { otpContact, contactType, moveToTwoStepVerificationProcess } = useTwoStepsVerificationTile();

  return (
    <ScrollContainer>
      <AccessibilityTitle>{t('Title')}</AccessibilityTitle>
      <Typography variant="bodySmall1" marginTop={4}>
        {t('Subtitle')}
      </Typography>
      <Typography variant="bodyMedium1" accessibilityRole="header" marginTop={48} marginBottom={4}>
        {t('SectionHeader')}
      </Typography>
      <Tile.Group>
        {[
          method && (
            <SecurityTile
              key="biometrics"
              icon={<KeyIcon />}
              title={t(`Method.${method}`)}
              control={
                <Switch
                  accessibilityLabel={t(`BiometryInfoView:Title.${method}`)}
                  value={biometricsSaved}
                  onSwitch={(isOn) => (isOn ? settings.setBiometrics() : settings.deleteBiometrics())}
                />
              }
            />
          ),
          <SecurityTile
            key="pin"
            icon={<PinIcon />}
            title={t('Method.PIN_CODE')}
            control={
              <Switch
                accessibilityLabel={t('BiometryInfoView:Title.PIN_CODE')}
                value={pinSaved}
                onSwitch={(isOn) => (isOn ? settings.setPinCode() : settings.deletePinCode())}
              />
            }
          />,
          pinSaved && (
            <SecurityTile
              key="change"
              icon={<RefreshIcon />}
              title={t('ChangePin')}
              onPress={settings.setPinCode}
            />
          ),
          isPerson && (
            <SecurityTile
              key="devices"
              icon={<PhoneIcon />}
              title={t('TrustedDevices')}
              onPress={() => navigation.navigate('TrustedDevicesListView')}
            />
          ),
          otpContact && (
            <SecurityTile
              key="contact"
              icon={<ContactIcon contactType={contactType} />}
              title={t('TwoStepVerification')}
              value={otpContact}
              onPress={moveToTwoStepVerificationProcess}
            />
          ),
        ].filter(Boolean)}
      </Tile.Group>
      <Column gap={16} marginTop={32}>
        <Typography variant="bodySmall1">{t('Footer.1')}</Typography>
        {method && <Typography variant="bodySmall1">{t(`Footer.${method}`)}</Typography>}
        <Typography variant="bodySmall1">{t('Footer.2')}</Typography>
      </Column>
    </ScrollContainer>
  );
}
