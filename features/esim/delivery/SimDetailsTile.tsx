/*
 * Lists the PIN, the PUK and the card number of the new eSIM as rows of label and value, for both
 * delivery screens.
 */
import { useTranslation } from '@/core/i18n';
import { accessibleGroup, Box, Column, Row, SectionTitle, Tile, Typography } from '@/ui-kit';

import { formatSimNo } from '../formatSimNo';
import type { EsimProfile } from './api';

/** What stood on the plastic card before. */
export function SimDetailsTile({ profile }: { profile: EsimProfile }) {
  const { t } = useTranslation('EsimFileView');
  // Rows without a value are dropped: a profile with pin '1234' and no puk shows the PIN but no
  // PUK row. The header and the tile stay even if no row is left. Labels serve as React keys, so
  // they must differ.
  const details = [
    [t('Details.PIN'), profile.pin],
    [t('Details.PUK'), profile.puk],
    [t('Details.CardId'), formatSimNo(profile.simCardNumber)],
  ].filter(([, value]) => value);
  return (
    <Column>
      <SectionTitle>{t('Details.Header')}</SectionTitle>
      <Tile skipSeparator>
        <Tile.Body>
          <Column gap={12}>
            {details.map(([label, value]) => (
              <Row key={label} {...accessibleGroup}>
                <Box width={120} marginRight={8}>
                  <Typography variant="bodyMedium1">{`${label}:`}</Typography>
                </Box>
                <Typography variant="bodyMedium2" flex={1}>
                  {value}
                </Typography>
              </Row>
            ))}
          </Column>
        </Tile.Body>
      </Tile>
    </Column>
  );
}
