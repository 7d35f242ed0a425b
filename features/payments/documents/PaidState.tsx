/*
 * Shows a paid state as coloured text, alone or after an icon.
 */
import { useTranslation } from '@/core/i18n';
import { CircledTickFilledIcon, FailureFullIcon, Row, Typography, useReTheme } from '@/ui-kit';

/** Whether something is paid, in words. Nothing where the operator does not tell. */
export function PaidState({ isPaid }: { isPaid?: boolean }) {
  const { t } = useTranslation('FinancialDocumentsView');
  const { contrastGreenTwo, contrastRed } = useReTheme().components.Typography;
  // Stands after the hooks, which React needs in the same order on every render. False passes this
  // check and reads as not paid.
  if (isPaid === undefined) return null;
  return (
    <Typography variant="bodySmall1" color={isPaid ? contrastGreenTwo : contrastRed}>
      {t(isPaid ? 'Paid' : 'NotPaid')}
    </Typography>
  );
}

/**
 * There is no icon for an unknown state, so isPaid is required here, and Details leaves out the
 * row when it is undefined.
 */
export const PaidStateWithIcon = ({ isPaid }: { isPaid: boolean }) => (
  <Row alignItems="center" gap={8}>
    {isPaid ? <CircledTickFilledIcon size={20} /> : <FailureFullIcon size={20} />}
    <PaidState isPaid={isPaid} />
  </Row>
);
