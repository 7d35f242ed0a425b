import { memo, useRef, useState } from 'react';
import type { View } from 'react-native';

import { useTranslation } from '@/core/i18n';
import { focusElement } from '@/platform/accessibility';

import { TouchableOpacity } from '../../foundation';
import { AvatarChooser } from './AvatarChooser';
import { AvatarFace } from './AvatarFace';
import { generatePatterns } from './pattern';

const REFOCUS_DELAY = 100;

export interface AvatarStateManager {
  getCurrentIndex: (msisdn: string) => number;
  setCurrentIndex: (msisdn: string, iconIndex: number) => void;
}

export interface DefaultServiceIconProps {
  /** A phone number, or the id of an agreement. */
  msisdn?: string;
  /** Wins over the state manager. */
  selectedAvatarIndex?: number;
  stateManager?: AvatarStateManager;
  /** Opens the chooser each time it turns true. */
  openModalExternal?: boolean;
  onModalClose?: () => void;
  onAvatarSelect?: (index: number) => void;
  modalTitle?: string;
  cancelButtonLabel?: string;
  saveButtonLabel?: string;
}

/** The picture of a number, drawn from its digits; a press lets the customer choose another of five. */
export const DefaultServiceIcon = memo(function DefaultServiceIcon({
  msisdn = '',
  selectedAvatarIndex,
  stateManager,
  openModalExternal = false,
  onModalClose,
  onAvatarSelect,
  ...texts
}: DefaultServiceIconProps) {
  const { t } = useTranslation('accessible');
  const face = useRef<View>(null);
  const [faces, setFaces] = useState(() => ({ msisdn, patterns: msisdn ? generatePatterns(msisdn) : [] }));
  const current = selectedAvatarIndex ?? ((msisdn && stateManager?.getCurrentIndex(msisdn)) || 0);
  const [pick, setPick] = useState({ current, picked: current });
  const [chooser, setChooser] = useState({ asked: openModalExternal, isOpen: openModalExternal });

  if (msisdn && faces.msisdn !== msisdn) setFaces({ msisdn, patterns: generatePatterns(msisdn) });
  if (pick.current !== current) setPick({ current, picked: current });
  if (chooser.asked !== openModalExternal) {
    setChooser({ asked: openModalExternal, isOpen: openModalExternal || chooser.isOpen });
  }

  const closeModal = () => {
    setChooser({ asked: openModalExternal, isOpen: false });
    onModalClose?.();
    setPick({ current, picked: current });
    setTimeout(() => focusElement(face), REFOCUS_DELAY);
  };
  const handleSave = () => {
    onAvatarSelect?.(pick.picked);
    if (msisdn) stateManager?.setCurrentIndex(msisdn, pick.picked);
    closeModal();
  };

  return (
    <>
      <TouchableOpacity
        ref={face}
        onPress={() => setChooser({ asked: openModalExternal, isOpen: true })}
        accessibilityLabel={`${t('Avatar', { number: current + 1 })}, ${t('Change')}`}
      >
        <AvatarFace pattern={faces.patterns[current]} />
      </TouchableOpacity>
      {chooser.isOpen ? (
        <AvatarChooser
          {...texts}
          patterns={faces.patterns}
          picked={pick.picked}
          onPick={(picked) => setPick({ current, picked })}
          onSave={handleSave}
          onClose={closeModal}
        />
      ) : null}
    </>
  );
});
