/*
 * Draws an account with one piece of its data in one of three states, and decides whether pressing
 * it leads anywhere. The callers work out the state and supply the texts. The account itself then
 * settles the rest: its type, its ownership model and whether it holds anything at all.
 */
import type { ReactNode } from 'react';

import type { ClientAccount } from '@/core/api';
import { useTranslation } from '@/core/i18n';
import { useOwnershipRestrictionAlert } from '@/shell/alerts';
import { AccountTile } from '@/shell/context';
import {
  CircledHomeIcon,
  Column,
  LoadingSpinner,
  Separator,
  Tile,
  Typography,
  useReTheme,
  WarningIcon,
} from '@/ui-kit';

/**
 * Pending is a change under way, empty is nothing known yet, and active is known data that can be
 * shown in full.
 */
export type DataState = 'pending' | 'empty' | 'active';

interface PersonalDataTileProps {
  account: ClientAccount;
  state: DataState;
  /** What is known, in words. */
  title: string;
  /**
   * Shown in the active state alone, so callers may pass it regardless of the state.
   */
  details?: ReactNode;
  /** What it says while a change is under way, and where nothing is known yet. */
  labels: { pending: string; empty: string };
  /**
   * Not called for a restricted account, where an alert takes its place.
   */
  onEdit: () => void;
}

/** One piece of an account's data, and the way to change it. */
export function PersonalDataTile({ account, state, title, details, labels, onEdit }: PersonalDataTileProps) {
  const { t } = useTranslation('accessible');
  const { contrastGreenTwo } = useReTheme().components.Typography;
  const { showOwnershipRestrictionAlert } = useOwnershipRestrictionAlert();
  const isPrepaid = account.type === 'Prepaid';
  const isEmpty = state === 'empty';
  // A restricted account keeps its tile pressable, but the press explains the restriction instead
  // of opening the form.
  const edit = account.ownershipModel === 'restricted' ? showOwnershipRestrictionAlert : onEdit;
  // An account with neither subscriptions nor agreements takes no place in the list. The return
  // stands below the hooks, which have to run in the same order on every render.
  if (account.subscriptions.length + account.agreements.length === 0) return null;
  // Nobody is invited to what cannot be done here.
  if (isPrepaid && isEmpty) return <AccountTile account={account} />;

  // A pending change takes away the press and adds a spinner, with the title still shown above the
  // pending label. A prepaid account with known data shows it but cannot be pressed, and this
  // comes before the ownership alert.
  return (
    <Tile.Group skipSeparator marginBottom={16}>
      <AccountTile account={account} skipRadius marginBottom={0} />
      <Separator />
      <Tile skipRadius>
        <Tile.Header
          alignItems="center"
          leftIcon={isEmpty ? <WarningIcon size={36} /> : <CircledHomeIcon />}
          onPress={state === 'pending' || isPrepaid ? undefined : edit}
          tileActionComponent={
            state === 'pending' ? (
              <LoadingSpinner flex={0} accessibilityLabel={t('LoadingIcon')} />
            ) : undefined
          }
        >
          <Column flex={1} gap={2}>
            {isEmpty ? (
              <Typography variant="bodyMedium2">{labels.empty}</Typography>
            ) : (
              <>
                <Typography variant="bodyMedium2">{title}</Typography>
                {state === 'active' && details}
              </>
            )}
            {state === 'pending' && (
              <Typography variant="bodyMedium1" color={contrastGreenTwo}>
                {labels.pending}
              </Typography>
            )}
          </Column>
        </Tile.Header>
      </Tile>
    </Tile.Group>
  );
}
