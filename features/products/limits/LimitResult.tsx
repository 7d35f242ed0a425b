import { useTranslation } from '@/core/i18n';
import { ResultScreen } from '@/shell/forms';
import { useAppNavigation } from '@/shell/navigation';
import { ErrorIcon, SuccessIcon, Typography } from '@/ui-kit';

interface LimitResultProps {
  isSuccess: boolean;
  title: string;
  description?: string;
  button: string;
}

/** The result and the screen below it. */
const SCREENS_OF_THE_ORDER = 2;

/** Whether the operator has taken the order of a new limit. */
export function LimitResult({ isSuccess, description, ...texts }: LimitResultProps) {
  const { t } = useTranslation('accessible');
  const navigation = useAppNavigation();
  const Icon = isSuccess ? SuccessIcon : ErrorIcon;
  return (
    <ResultScreen
      {...texts}
      icon={<Icon accessible accessibilityLabel={t(isSuccess ? 'SuccessIcon' : 'ErrorIcon')} />}
      onPress={() => navigation.pop(SCREENS_OF_THE_ORDER)}
    >
      {description ? (
        <Typography variant="bodyMedium1" textAlign="center">
          {description}
        </Typography>
      ) : null}
    </ResultScreen>
  );
}
