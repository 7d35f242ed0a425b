/*
 * Draws a running product as a tile with its name as the header and, where there is anything to
 * tell, a body below. useProductsTitle sorts the usages into limited and unlimited, and they
 * become lines of text here. Numbers then adds who shares the product, by name where the phone
 * book has one.
 */
import { formatDecimalNumber, formatMsisdn } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import type { Product } from '@/core/products';
import { useContacts } from '@/shell/contacts';
import { NamedLines } from '@/shell/context';
import { CircledWarningIcon, Column, FailureFullIcon, Row, Tile, Typography, useReTheme } from '@/ui-kit';
import { useProductNavigation, useProductsTitle } from '@/shell/products';

/** A product that runs: what is left of it, until when, and who shares it. */
export function ExtendedProductTile({ product }: { product: Product }) {
  const { t } = useTranslation('common');
  const { contrastRed } = useReTheme().components.Typography;
  const { onProductTilePress } = useProductNavigation();
  const { isGracePeriod, oneOffProductExpires, ...title } = useProductsTitle(product);
  const { masterMsisdn, sharedMsisdns = [] } = product;

  // Unlimited usages come first, then limited ones, then the description. An undefined amount is
  // dropped but 0 stays: 1.5 of 10 GB reads "1,5 GB/ 10,0 GB", and a total alone "10,0 GB". A
  // usage with neither amount joins to an empty string, which the last filter removes.
  const lines = [
    ...title.unlimitedUsage.map(({ description = '' }) => `${t('Unlimited')} ${description}`),
    ...title.limitedUsage.map(({ remaining, total, unit = '' }) =>
      [remaining, total]
        .filter((amount) => amount !== undefined)
        .map((amount) => `${formatDecimalNumber(amount, 1)} ${unit}`)
        .join('/ '),
    ),
    title.sectionDescriptionExtended,
  ].filter(Boolean);
  // A failed payment is enough for a body. oneOffProductExpires is not, so its icon shows only
  // beside other content.
  const hasBody = lines.length > 0 || isGracePeriod || masterMsisdn || sharedMsisdns.length > 0;

  return (
    <Tile marginBottom={16}>
      <Tile.Header onPress={() => onProductTilePress(product)}>
        <Typography variant="bodyMedium2">{product.name}</Typography>
      </Tile.Header>
      {hasBody ? (
        <Tile.Body>
          <Row gap={16} importantForAccessibility="yes">
            {isGracePeriod ? <FailureFullIcon /> : oneOffProductExpires && <CircledWarningIcon />}
            <Column flex={1} gap={4}>
              {isGracePeriod && (
                <Typography variant="bodyMedium1" color={contrastRed}>
                  {t('PaymentFailed')}
                </Typography>
              )}
              {lines.map((line) => (
                <Typography key={line} variant="bodyMedium1">
                  {line}
                </Typography>
              ))}
              {masterMsisdn ? <Numbers title={t('MasterMsisdn')} msisdns={[masterMsisdn]} /> : null}
              {sharedMsisdns.length > 0 && <Numbers title={t('SharedMsisdn')} msisdns={sharedMsisdns} />}
            </Column>
          </Row>
        </Tile.Body>
      ) : null}
    </Tile>
  );
}

/** Numbers with their names from the phone book. */
function Numbers({ title, msisdns }: { title: string; msisdns: readonly string[] }) {
  const { getContactName } = useContacts();
  // The lookup gets the number as it came, and only the shown value is formatted: 48600100104
  // becomes 600 100 104.
  return (
    <NamedLines
      variant="bodyMedium1"
      title={title}
      entries={msisdns.map((msisdn) => ({ name: getContactName(msisdn), value: formatMsisdn(msisdn) }))}
    />
  );
}
