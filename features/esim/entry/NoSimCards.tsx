import { useTranslation } from '@/core/i18n';
import { LoadFailed } from '@/shell/screens';
import { IconInformationTile, ScrollContainer, SimIcon } from '@/ui-kit';

/** In place of the customer's cards: the list could not be had and can be asked for again, or there are none. */
export function NoSimCards({ onRetry }: { onRetry?: () => void }) {
  const { t } = useTranslation('SelectEsimCardView');
  if (onRetry) return <LoadFailed onRetry={onRetry} />;
  return (
    <ScrollContainer>
      <IconInformationTile icon={<SimIcon />} title={t('Empty.Title')} content={t('Empty.Description')} />
    </ScrollContainer>
  );
}
