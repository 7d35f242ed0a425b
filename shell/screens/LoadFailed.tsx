import { useTranslation } from '@/core/i18n';

import { OutcomeIcon } from '../forms/OutcomeIcon';
import { ResultScreen } from '../forms/ResultScreen';

interface LoadFailedProps {
  onRetry: () => void;
  isWaiting?: boolean;
}

/** Data that could not be loaded, said plainly, and the way to ask for it again. */
export function LoadFailed({ onRetry, isWaiting }: LoadFailedProps) {
  const { t } = useTranslation('DataLoadErrorView');
  return (
    <ResultScreen
      icon={<OutcomeIcon isDone={false} />}
      title={t('Title')}
      button={t('Button.Try.Again')}
      isLoading={isWaiting}
      onPress={onRetry}
    >
      {t('Description')}
    </ResultScreen>
  );
}
