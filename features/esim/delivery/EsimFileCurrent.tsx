/*
 * Shows the finished eSIM to somebody who installs it on this phone: a tile that downloads the
 * document, then the card details and the activation code to copy. The main button leads to the
 * manual instructions, straight away once the document has been downloaded, otherwise through a
 * question that offers the download first. The profile and the download state come in as props, so
 * the tile and the question start the same download.
 */
import { Trans, useTranslation } from '@/core/i18n';
import { AccessibilityTitle } from '@/shell/accessibility';
import { useAppNavigation } from '@/shell/navigation';
import { CopyTile } from '@/shell/screens';
import {
  Box,
  DownloadIcon,
  IconInformationTile,
  MegaphoneIcon,
  PrimaryButton,
  ScrollContainer,
  Typography,
  useReTheme,
} from '@/ui-kit';

import type { EsimProfile } from './api';
import { SimDetailsTile } from './SimDetailsTile';
import { useEsimFileAlert } from './useEsimFileAlert';
import type { ProfileFile } from './useProfileFile';

/** The eSIM for this device: first its document, then the way to switch it on. */
export function EsimFileCurrent({ profile, file }: { profile: EsimProfile; file: ProfileFile }) {
  const { t } = useTranslation('EsimFileView');
  const navigation = useAppNavigation();
  const { InformationButton, InformationTile } = useReTheme().components;
  const { showAlert } = useEsimFileAlert();

  // Reached directly when isDownloaded is true, or from the question when the document is
  // declined. Both codes may be undefined; the manual then leaves out the tile of the missing one.
  // This step goes forward and does not remove the screen, so the hold on leaving does not stop
  // it.
  const install = () =>
    navigation.navigate('EsimInstallationManualView', {
      activationCode: profile.qrCodeLink,
      pin: profile.pin,
    });
  // Given to the sentence and to its highlighted part alike, so that both match the tile.
  const { color } = InformationTile.content;
  return (
    <ScrollContainer
      bottomBar={
        <PrimaryButton
          onPress={() =>
            file.isDownloaded ? install() : showAlert(file.download, install, t('Alert.Button.Close'))
          }
        >
          {t('Current.Button.ANDROID')}
        </PrimaryButton>
      }
    >
      <AccessibilityTitle marginBottom={24}>{t('Current.Title')}</AccessibilityTitle>
      <IconInformationTile
        marginBottom={24}
        icon={<MegaphoneIcon />}
        content={
          <Typography variant="bodyMedium1" color={color} flexShrink={1}>
            <Trans
              ns="EsimFileView"
              i18nKey="Alert"
              components={[<Typography key="attention" variant="bodyMedium2" color={color} />]}
            />
          </Typography>
        }
        onPressTitle={t(file.isDownloaded ? 'Downloaded.Button' : 'File.Button')}
        buttonIcon={<DownloadIcon size={24} fill={InformationButton.color} />}
        isLoading={file.isDownloading}
        onPress={file.download}
      />
      <SimDetailsTile profile={profile} />
      <Box height={24} />
      {profile.qrCodeLink ? (
        <CopyTile title={t('ActivationCodeLabel')} text={profile.qrCodeLink} variant="bodySmall1" />
      ) : null}
    </ScrollContainer>
  );
}
