import { useTranslation } from '@/core/i18n';
import { ErrorIcon, SuccessIcon } from '@/ui-kit';

/** Whether something was done, as a sign and in words. */
export function OutcomeIcon({ isDone }: { isDone: boolean }) {
  const { t } = useTranslation('accessible');
  const Icon = isDone ? SuccessIcon : ErrorIcon;
  return <Icon accessible accessibilityLabel={t(isDone ? 'SuccessIcon' : 'ErrorIcon')} />;
}
