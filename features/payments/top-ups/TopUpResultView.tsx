/*
 * Shows how a top-up order ended, going by the route's params alone. `result` picks both the title
 * and the text below it, so the two cannot disagree. A success names the number and, where one was
 * passed, the date; a failure shows a fixed text with neither.
 */
import { formatDayFullMonthYear, formatMsisdn } from '@/core/format';
import { Trans, useTranslation } from '@/core/i18n';
import type { ScreenProps } from '@/shell/navigation';
import { Typography } from '@/ui-kit';

import { TopUpResult } from './TopUpResult';

const emphasised = [
  <Typography key="number" variant="bodyMedium2" />,
  <Typography key="date" variant="bodyMedium2" />,
];

/** Whether the number gets its top-up, and when. */
export function TopUpResultView({ route }: ScreenProps<'TopUpResultView'>) {
  const { t } = useTranslation('TopUpResultView');
  // `date` is optional: without it another text key is used and the date formatter is not called.
  const { result, msisdn, date } = route.params;
  return (
    <TopUpResult isSuccess={result} title={t(result ? 'SuccessTitle' : 'ErrorTitle')} button={t('Close')}>
      <Typography variant="bodyMedium1" textAlign="center">
        {result ? (
          <Trans
            ns="TopUpResultView"
            i18nKey={date ? 'SuccessDescriptionDate' : 'SuccessDescription'}
            values={{ msisdn: formatMsisdn(msisdn), date: date && formatDayFullMonthYear(date) }}
            components={emphasised}
          />
        ) : (
          t('ErrorDescription')
        )}
      </Typography>
    </TopUpResult>
  );
}
