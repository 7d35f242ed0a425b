/*
 * Draws the menu where the customer picks between contact e-mail and postal address. A press sends
 * one event to the personal data actor, and the machine decides which screen follows, so this view
 * neither navigates nor loads data itself. The actor's state is skipped, because nothing drawn
 * here depends on it.
 */
import type { ReactNode } from 'react';

import { useTranslation } from '@/core/i18n';
import { AccessibilityTitle } from '@/shell/accessibility';
import { CircledHomeIcon, MailIcon, ScrollContainer, SimpleTile, Typography } from '@/ui-kit';

import { usePersonalDataActor } from './usePersonalDataActor';

interface SectionProps {
  title: string;
  icon: ReactNode;
  label: string;
  onPress: () => void;
}

/**
 * The title has the header role and stands outside the tile, so it is announced as a heading and
 * is not part of what can be pressed.
 */
const Section = ({ title, icon, label, onPress }: SectionProps) => (
  <>
    <Typography variant="bodyMedium2" accessibilityRole="header" marginTop={32} marginBottom={8}>
      {title}
    </Typography>
    <SimpleTile border icon={icon} onPress={onPress}>
      <Typography variant="bodyMedium1">{label}</Typography>
    </SimpleTile>
  </>
);

/** Which of their data the customer wants to see. */
export function PersonalDataView() {
  const { t } = useTranslation('PersonalDataView');
  const [, send] = usePersonalDataActor();
  return (
    <ScrollContainer>
      <AccessibilityTitle>{t('Title')}</AccessibilityTitle>
      <Section
        title={t('Title.ContactInformation')}
        icon={<MailIcon />}
        label={t('Email')}
        onPress={() => send('ShowEmailsList')}
      />
      <Section
        title={t('Title.AddressCorrespondence')}
        icon={<CircledHomeIcon />}
        label={t('HomeAddress')}
        onPress={() => send('ShowCorrespondenceAddressList')}
      />
    </ScrollContainer>
  );
}
