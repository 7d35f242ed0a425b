/*
 * Shows a titled text in a tile with a button that copies it, or copies another form of it when
 * `copiedText` is given. With "12 34" as `text` and "1234" as `copiedText`, the customer reads the
 * first and pastes the second.
 */
import { useTranslation } from '@/core/i18n';
import { Column, CopySection, TextWithAmount, Tile, Typography, type TextVariant } from '@/ui-kit';

interface CopyTileProps {
  title: string;
  text: string;
  /** Where it is not the text as it is shown. */
  copiedText?: string;
  variant?: TextVariant;
}

/** A text that the customer takes elsewhere. */
export function CopyTile({ title, text, copiedText = text, variant = 'bodyMedium1' }: CopyTileProps) {
  const { t } = useTranslation('common');
  // The button's accessibility label includes the title, so that several of these tiles on one
  // screen can be told apart by ear.
  return (
    <Column marginBottom={24}>
      <Typography variant="bodyMedium2" marginBottom={8}>
        {title}
      </Typography>
      <Tile>
        <Tile.Header alignItems="center">
          <TextWithAmount
            amount={
              <CopySection
                text={copiedText}
                copyText={t('Copy')}
                copyTextToast={t('Copy.Toast')}
                accessibilityLabel={`${t('Copy')} ${title}`}
              />
            }
          >
            <Typography variant={variant}>{text}</Typography>
          </TextWithAmount>
        </Tile.Header>
      </Tile>
    </Column>
  );
}
