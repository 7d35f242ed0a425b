import { use, useEffect, useRef } from 'react';
import { Modal, type Text } from 'react-native';

import { useTranslation } from '@/core/i18n';
import { focusElement } from '@/platform/accessibility';
import { arrowKeys } from '@/platform/focus';

import { useReTheme } from '../../../theme';
import { Box, Center, Column, Row, ScreenInFront, TouchableOpacity, Typography } from '../../foundation';
import { noOutline } from '../noOutline';
import { AvatarChooserButton } from './AvatarChooserButton';
import { AvatarFace } from './AvatarFace';

interface AvatarChooserProps {
  patterns: number[][];
  picked: number;
  onPick: (index: number) => void;
  onSave: () => void;
  onClose: () => void;
  modalTitle?: string;
  cancelButtonLabel?: string;
  saveButtonLabel?: string;
}

export function AvatarChooser({
  patterns,
  picked,
  onPick,
  onSave,
  onClose,
  modalTitle,
  cancelButtonLabel,
  saveButtonLabel,
}: AvatarChooserProps) {
  const { t } = useTranslation('accessible');
  const { modal, buttons } = useReTheme().components.Avatar;
  const title = useRef<Text>(null);
  useEffect(() => focusElement(title), []);

  return (
    <Modal
      transparent
      visible={use(ScreenInFront)}
      animationType="fade"
      onRequestClose={onClose}
      aria-label={modalTitle}
    >
      <Center flex={1} backgroundColor={modal.overlay}>
        <Column
          minHeight="32%"
          width="100%"
          maxWidth={720}
          borderRadius={10}
          padding={15}
          backgroundColor={modal.content}
          alignItems="center"
          justifyContent="space-around"
        >
          <Typography
            ref={title}
            variant="bodyMedium2"
            color={modal.title}
            accessibilityRole="header"
            accessible
            style={noOutline}
          >
            {modalTitle}
          </Typography>
          <Row
            width="100%"
            justifyContent="space-around"
            paddingVertical={24}
            role="radiogroup"
            accessibilityLabel={t('AwatarRadioGroup')}
            accessible={false}
            {...arrowKeys}
          >
            {patterns.map((pattern, index) => (
              <TouchableOpacity
                key={index}
                onPress={() => onPick(index)}
                accessibilityLabel={t('Avatar', { number: index + 1 })}
                accessibilityRole="radio"
                accessibilityState={{ checked: index === picked }}
              >
                <Box
                  padding={3}
                  borderRadius={36}
                  backgroundColor={index === picked ? modal.iconBackground : 'transparent'}
                >
                  <AvatarFace pattern={pattern} highlighted={index === picked} />
                </Box>
              </TouchableOpacity>
            ))}
          </Row>
          <Row gap={16} width="100%">
            <AvatarChooserButton {...buttons.cancel} label={cancelButtonLabel} onPress={onClose} />
            <AvatarChooserButton {...buttons.save} label={saveButtonLabel} onPress={onSave} />
          </Row>
        </Column>
      </Center>
    </Modal>
  );
}
