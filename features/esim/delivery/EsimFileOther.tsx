/*
 * Shows the finished eSIM as a QR code for a second device to scan, with the card details below
 * it. The download button stays in place after a download and only changes its text, so the
 * document can be fetched again.
 */
import { useTranslation } from '@/core/i18n';
import { AccessibilityTitle } from '@/shell/accessibility';
import { Box, PrimaryButton, ScrollContainer, SecondaryButton, Typography } from '@/ui-kit';

import type { EsimProfile } from './api';
import { QrCode } from './QrCode';
import { SimDetailsTile } from './SimDetailsTile';
import type { ProfileFile } from './useProfileFile';

interface EsimFileOtherProps {
  /**
   * Without a qrCodeLink no QR code is drawn, but the card details still show.
   */
  profile: EsimProfile;
  file: ProfileFile;
  /**
   * Called on every press, with or without the document. The question about a missing document
   * comes from the hold that the parent sets up with useLeaveHold.
   */
  onClose: () => void;
}

/** The eSIM for another device, which reads it from this screen. */
export function EsimFileOther({ profile, file, onClose }: EsimFileOtherProps) {
  const { t } = useTranslation('EsimFileView');
  return (
    <ScrollContainer
      bottomBar={
        <>
          <PrimaryButton isLoading={file.isDownloading} onPress={file.download}>
            {t(file.isDownloaded ? 'Downloaded.Button' : 'File.Button')}
          </PrimaryButton>
          <SecondaryButton marginTop={16} onPress={onClose}>
            {t('Close.Button')}
          </SecondaryButton>
        </>
      }
    >
      <AccessibilityTitle marginBottom={8}>{t('Other.Title')}</AccessibilityTitle>
      <Typography variant="bodyMedium1" marginBottom={8}>
        {t('Other.Description.1')}
      </Typography>
      <Typography variant="bodyMedium1" marginBottom={16}>
        {t('Other.Description.2')}
      </Typography>
      {profile.qrCodeLink ? (
        <QrCode text={profile.qrCodeLink} accessibilityLabel={t('ActivationCodeLabel')} />
      ) : null}
      <Box height={24} />
      <SimDetailsTile profile={profile} />
    </ScrollContainer>
  );
}
