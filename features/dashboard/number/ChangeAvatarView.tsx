/*
 * Lets the customer change the picture of the number or agreement in the current context; with
 * neither set, a context chooser takes the screen's place. The button and the icon share one flag:
 * pressing the button raises it, the icon receives it as openModalExternal, and the icon's close
 * callback lowers it again.
 */
import { useState } from 'react';

import { useChangeContext } from '@/core/accounts';
import { useTranslation } from '@/core/i18n';
import { SelectContext } from '@/shell/context';
import {
  accessibleGroup,
  Box,
  Column,
  DefaultServiceIconWithState,
  PrimaryButton,
  ScrollContainer,
  Tile,
  Typography,
  UnorderedList,
} from '@/ui-kit';

/** Where the picture of a number or an agreement can be changed, and the way to do it at once. */
export function ChangeAvatarView() {
  const { selectedMsisdn, selectedAgreementId } = useChangeContext();
  // A number wins over an agreement if both are set, and isNumber follows the same test, so the
  // label matches the id shown.
  const id = selectedMsisdn || selectedAgreementId;
  return id ? <ChangeAvatar id={id} isNumber={Boolean(selectedMsisdn)} /> : <SelectContext />;
}

/**
 * The icon's msisdn prop receives the id in either case, so an agreement such as RAT/1 is passed
 * there just like a number.
 */
function ChangeAvatar({ id, isNumber }: { id: string; isNumber: boolean }) {
  const { t } = useTranslation('ChangeAvatarView');
  const [isChoosing, setChoosing] = useState(false);
  return (
    <ScrollContainer>
      <Tile marginBottom={24}>
        <Tile.Header
          alignItems="center"
          leftIcon={
            <DefaultServiceIconWithState
              msisdn={id}
              openModalExternal={isChoosing}
              onModalClose={() => setChoosing(false)}
            />
          }
        >
          <Column flex={1} {...accessibleGroup}>
            <Typography variant="bodyMedium2">{t(isNumber ? 'MyNumber' : 'AgreementInstallment')}</Typography>
            <Typography variant="bodyMedium1">{id}</Typography>
          </Column>
        </Tile.Header>
      </Tile>
      <Typography variant="bodyMedium2" accessibilityRole="header" marginBottom={16}>
        {t('AvatarDescription')}
      </Typography>
      <UnorderedList spacing={8}>
        <Typography>{t('AvatarDescriptionPoints.1')}</Typography>
        <Typography>{t('AvatarDescriptionPoints.2')}</Typography>
      </UnorderedList>
      <Box flexGrow={1} minHeight={24} />
      <PrimaryButton onPress={() => setChoosing(true)}>{t('GenerateAvatar')}</PrimaryButton>
    </ScrollContainer>
  );
}
