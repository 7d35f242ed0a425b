/*
 * Joins the shared avatar choices to the icon picker: the getter and setter from the context go
 * down as one state manager, together with the translated texts of the modal. Where no provider
 * stands above it, the context's defaults apply: the index reads 0 and a choice is dropped.
 */
import { useMemo } from 'react';

import { useTranslation } from '@/core/i18n';

import { useAvatarState } from './avatarState';
import { DefaultServiceIcon, type DefaultServiceIconProps } from './DefaultServiceIcon';

type Props = Pick<DefaultServiceIconProps, 'msisdn' | 'openModalExternal' | 'onModalClose'> & {
  width?: number;
  height?: number;
};

/** The picture of a number whose choice is kept. */
export function DefaultServiceIconWithState({ msisdn, openModalExternal, onModalClose }: Props) {
  const { t } = useTranslation('ChangeAvatarView');
  const { getAvatarIndex, setAvatarIndex } = useAvatarState();
  // Keeps its identity until one of the two functions changes, so a mere redraw passes on the same
  // object.
  const stateManager = useMemo(
    () => ({ getCurrentIndex: getAvatarIndex, setCurrentIndex: setAvatarIndex }),
    [getAvatarIndex, setAvatarIndex],
  );
  return (
    <DefaultServiceIcon
      msisdn={msisdn}
      openModalExternal={openModalExternal}
      onModalClose={onModalClose}
      stateManager={stateManager}
      modalTitle={t('Modal.Title')}
      cancelButtonLabel={t('Modal.CancelButton')}
      saveButtonLabel={t('Modal.SaveButton')}
    />
  );
}
