/*
 * Lays out plans and the fee for changing to each in two columns. Table takes its title, header
 * and row as components, so each gets its translations by itself. Header and row cells share the
 * same flex, which keeps the columns in line. Rows are passed on in the order given, so sorting is
 * up to the caller.
 */
import { useTranslation } from '@/core/i18n';
import { SectionTitle, Table, Typography } from '@/ui-kit';

import type { TariffRecommendation } from './api';

function TariffTableTitle() {
  const { t } = useTranslation('TariffPlanDetailsView');
  return <SectionTitle>{t('Table.Title')}</SectionTitle>;
}

function TariffDataTableHeader() {
  const { t } = useTranslation('TariffPlanDetailsView');
  return (
    <>
      <Typography variant="bodySmall2" flex={1}>
        {t('TariffChange')}
      </Typography>
      <Typography variant="bodySmall2" flex={1} textAlign="right">
        {t('ChangeFee')}
      </Typography>
    </>
  );
}

/** A screen reader hears the name of the column with what stands in it. */
function TariffDataTableRoot({ item: { name, changePrice } }: { item: TariffRecommendation }) {
  const { t } = useTranslation('TariffPlanDetailsView');
  // Compared with undefined so that a free change still reads as 0 with the currency; a missing
  // fee leaves the cell empty. The number is not formatted: 9.5 gives "9.5 zł".
  const fee = changePrice === undefined ? '' : `${changePrice} ${t('Currency.PLN')}`;
  return (
    <>
      <Typography variant="bodyMedium1" flex={1} accessibilityLabel={`${t('TariffChange')}: ${name}`}>
        {name}
      </Typography>
      <Typography
        variant="bodyMedium1"
        flex={1}
        textAlign="right"
        fontVariant={['tabular-nums']}
        accessibilityLabel={`${t('ChangeFee')}: ${fee}`}
      >
        {fee}
      </Typography>
    </>
  );
}

/** What a change to each of the plans costs. */
export const RecommendationsTable = ({ tariffs }: { tariffs: readonly TariffRecommendation[] }) => (
  <Table
    items={tariffs}
    TitleComponent={TariffTableTitle}
    HeaderComponent={TariffDataTableHeader}
    RowComponent={TariffDataTableRoot}
  />
);
