/*
 * Explains the benefits of an account and offers two ways on, logging in or registering. Each goes
 * through useLogout, so the present session is left before the form or the registration opens.
 */
import { useTranslation } from '@/core/i18n';
import { useTitleAnnouncement } from '@/shell/accessibility';
import { LogoHeadline } from '@/shell/screens';
import { useLogout } from '@/shell/session';
import {
  Box,
  Column,
  Logo,
  PrimaryButton,
  ScrollContainer,
  SecondaryButton,
  Typography,
  UnorderedList,
} from '@/ui-kit';

/**
 * Translation keys in the order shown, which also serve as list keys and so must stay distinct.
 * The const assertion keeps them literal, as typed keys for t require.
 */
const points = ['Point1', 'Point2', 'Point3', 'Point4'] as const;

/** What an account offers to whoever the network recognised by the number alone. Both answers end that session. */
export function AutomaticLoginInfoView() {
  const { t } = useTranslation('AutomaticLoginInfoView');
  const { onLogoutToForm, onLogoutAndCreateAccountSSO } = useLogout();
  // The headline is drawn in two parts, so they are joined here to be announced as one title.
  useTitleAnnouncement(`${t('Title')} ${t('IconTitle')}`);
  // The growing box pushes the buttons to the bottom of a tall screen and still keeps a gap of 24
  // on a short one.
  return (
    <ScrollContainer safeAreView>
      <Logo variant="horizontal" width={111} height={32} marginBottom={48} />
      <LogoHeadline first={t('Title')} second={t('IconTitle')} marginBottom={24} />
      <Typography variant="bodySmall1" marginBottom={16}>
        {t('Subtitle')}
      </Typography>
      <UnorderedList textVariant="bodySmall1" spacing={12}>
        {points.map((point) => (
          <Typography key={point}>{t(point)}</Typography>
        ))}
      </UnorderedList>
      <Box flexGrow={1} minHeight={24} />
      <Column gap={16}>
        <PrimaryButton onPress={() => onLogoutToForm()}>{t('ButtonLogin')}</PrimaryButton>
        <SecondaryButton onPress={() => onLogoutAndCreateAccountSSO()}>
          {t('RegisterAccount').trim()}
        </SecondaryButton>
      </Column>
    </ScrollContainer>
  );
}
