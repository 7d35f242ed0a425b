/*
 * Lists the five steps of installing the eSIM by hand, with a tile to copy the activation code
 * under the third and one for the PIN under the fourth. Both codes arrive as route parameters, so
 * nothing is loaded here.
 */
import { useTranslation } from '@/core/i18n';
import { openIntent } from '@/platform/appLinks';
import { AccessibilityTitle } from '@/shell/accessibility';
import type { ScreenProps } from '@/shell/navigation';
import { CopyTile, NumberedList } from '@/shell/screens';
import {
  Box,
  Column,
  LogoHorizontalIcon,
  PrimaryButton,
  ScrollContainer,
  SecondaryButton,
  Typography,
} from '@/ui-kit';

import { useLeaveExchange } from '../useLeaveExchange';

/** How to switch an eSIM on by hand, with the codes at hand. */
export function EsimInstallationManualView({ route }: ScreenProps<'EsimInstallationManualView'>) {
  const { t } = useTranslation('EsimInstallationManual');
  const leave = useLeaveExchange();
  // Either code may be undefined, but the params object itself must be passed, as it is read
  // without a fallback.
  const { activationCode, pin } = route.params;
  // A tile needs both a label and a code that is not undefined: without a pin, step 4 keeps its
  // text and loses its tile. The text is also the React key, so the five translations must differ.
  const steps = [
    { text: t('Step.1') },
    { text: t('Step.2') },
    { text: t('Step.3'), label: t('ActivationCodeLabel'), code: activationCode },
    { text: t('Step.4'), label: t('AuthPinLabel'), code: pin },
    { text: t('Step.5') },
  ];
  // If the settings cannot be opened, the rejection is swallowed and the steps stay on the screen.
  return (
    <ScrollContainer>
      <LogoHorizontalIcon width={111} height={32} marginBottom={24} />
      <AccessibilityTitle marginBottom={16}>{t('Header')}</AccessibilityTitle>
      <Column gap={8} marginBottom={24}>
        <Typography variant="bodyMedium1">{t('Intro.1')}</Typography>
        <Typography variant="bodyMedium1">{t('Intro.2')}</Typography>
      </Column>
      <NumberedList disableLine>
        {steps.map(({ text, label, code }) => (
          <Column key={text} gap={16}>
            <Typography variant="bodyMedium1" marginTop={4}>
              {text}
            </Typography>
            {label && code !== undefined ? <CopyTile title={label} text={code} /> : null}
          </Column>
        ))}
      </NumberedList>
      <Box flexGrow={1} minHeight={24} />
      <PrimaryButton
        marginBottom={16}
        onPress={() => void openIntent('android.settings.SETTINGS').catch(() => undefined)}
      >
        {t('GoToSettings')}
      </PrimaryButton>
      <SecondaryButton onPress={leave}>{t('Close')}</SecondaryButton>
    </ScrollContainer>
  );
}
