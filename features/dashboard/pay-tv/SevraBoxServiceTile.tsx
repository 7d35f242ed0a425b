/*
 * Groups the pay-TV services by account under one common heading, with a tile for each service.
 */
import { useTranslation } from '@/core/i18n';
import type { SevraBoxAccount } from '@/features/care';
import { Tile } from '@/ui-kit';

import { SectionHeading } from '../home/SectionHeading';
import { SevraBoxAccountServiceTile } from './SevraBoxAccountServiceTile';

/** What each linked pay-TV account holds. */
export function SevraBoxServiceTile({ accounts }: { accounts: SevraBoxAccount[] }) {
  const { t } = useTranslation('MainView');
  // A missing list and an empty one both count as unfilled. Filtering before the heading is drawn
  // keeps it from standing above nothing, and spares an empty group for such an account.
  const filled = accounts.filter(({ services }) => services?.length);
  if (filled.length === 0) return null;
  return (
    <>
      <SectionHeading accessibilityRole="header" marginTop={16}>
        {t('Sections.SevraBoxAccounts')}
      </SectionHeading>
      {filled.map(({ id, services }) => (
        <Tile.Group key={id} marginBottom={16}>
          {services?.map((service, position) => (
            <SevraBoxAccountServiceTile key={position} service={service} />
          ))}
        </Tile.Group>
      ))}
    </>
  );
}
