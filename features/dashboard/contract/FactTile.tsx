/*
 * Lays out a label with its value, optionally pressable and optionally with a copy button.
 */
import type { ReactNode } from 'react';

import { useTranslation } from '@/core/i18n';
import { accessibleGroup, Column, CopySection, TextWithAmount, Tile, Typography } from '@/ui-kit';

interface FactTileProps {
  label: string;
  children: ReactNode;
  onPress?: () => void;
  /** What the customer can take elsewhere. */
  copied?: string;
}

/** One thing that the contract says. */
export function FactTile({ label, children, onPress, copied }: FactTileProps) {
  const { t } = useTranslation('common');
  // A string value gets its own Typography; other nodes are drawn as they are and must bring their
  // own text style. Without onPress, label and value are grouped for accessibility. The copy
  // button's name includes the label, which tells several such buttons on one screen apart.
  return (
    <Tile marginBottom={16}>
      <Tile.Header alignItems="center" onPress={onPress}>
        <TextWithAmount
          amount={
            copied ? (
              <CopySection
                text={copied}
                copyText={t('Copy')}
                copyTextToast={t('Copy.Toast')}
                accessibilityLabel={`${t('Copy')} ${label}`}
              />
            ) : undefined
          }
        >
          <Column gap={2} {...(!onPress && accessibleGroup)}>
            <Typography variant="bodyMedium2">{label}</Typography>
            {typeof children === 'string' ? (
              <Typography variant="bodyMedium1">{children}</Typography>
            ) : (
              children
            )}
          </Column>
        </TextWithAmount>
      </Tile.Header>
    </Tile>
  );
}
