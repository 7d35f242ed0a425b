import { Trans, useTranslation } from '@/core/i18n';
import { Column, SectionTitle, Typography, UnorderedListItem } from '@/ui-kit';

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
      {Object.values(t('RequirementsItems', { returnObjects: true })).map((text) => (
        <UnorderedListItem key={text}>
          <Trans
            // Each text begins with a dot. Drawn apart from it, the lines below the first stand in.
            i18nKey={text.replace('• ', '')}
            components={[
              <Typography key="what" variant="bodySmall2" />,
              <Typography key="why" variant="bodySmall1" />,
            ]}
          />
        </UnorderedListItem>
      ))}
    </Column>
  );
}
