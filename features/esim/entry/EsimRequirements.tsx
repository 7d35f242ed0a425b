import { Trans, useTranslation } from '@/core/i18n';
import { Column, SectionTitle, Typography } from '@/ui-kit';

interface EsimRequirementsProps {
  /** Whose texts are listed. */
  translationView: 'ReplaceEsimCardView' | 'ReplaceEsimCardInfoView';
}

/** What the customer needs at hand. */
export function EsimRequirements({ translationView }: EsimRequirementsProps) {
  const { t } = useTranslation(translationView);
  return (
    <Column gap={8}>
      <SectionTitle marginBottom={0}>{t('RequirementsTitle')}</SectionTitle>
      {Object.keys(t('RequirementsItems', { returnObjects: true })).map((key) => (
        <Typography key={key} variant="bodyMedium1">
          <Trans
            ns={translationView}
            i18nKey={`RequirementsItems.${key}`}
            components={[
              <Typography key="what" variant="bodySmall2" />,
              <Typography key="why" variant="bodySmall1" />,
            ]}
          />
        </Typography>
      ))}
    </Column>
  );
}
