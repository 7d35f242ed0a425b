/*
 * Draws the upper part of the limit screens: title, optional description, monthly limit, selected
 * number and what is left. The parts depend on the data: an unknown total hides both the limit and
 * the leftover, and a total of 0 keeps the limit but drops the leftover. The screens pass in what
 * their queries returned and handle load errors themselves.
 */
import type { ReactNode } from 'react';

import { formatCurrency } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import { AccessibilityTitle } from '@/shell/accessibility';
import { SelectedContextTile } from '@/shell/context';
import {
  Box,
  CircledBasketIcon,
  DefaultSubscriptionIcon,
  Expandable,
  ProgressBar,
  Row,
  SkeletonProductSection,
  Tile,
  Typography,
} from '@/ui-kit';

import { ProductInfoTile } from '../ProductInfoTile';

interface LimitOverviewProps {
  title: string;
  /**
   * When this is falsy, the expandable section is left out and the title takes over its bottom
   * margin of 24.
   */
  description: ReactNode;
  hint: string;
  /** The limit of a month; absent when the operator does not tell. */
  total?: number;
  /**
   * Applies to the monthly limit alone; the leftover tile formats its amounts with formatCurrency.
   */
  formatTotal?: (total: number) => string;
  /**
   * Counts as 0 when absent, so the whole limit then appears as left.
   */
  used?: number;
  isLoading: boolean;
  hidesLeftover?: boolean;
}

/** A limit of spending: what it is for, how high it is, and what is left of it this month. */
export function LimitOverview({
  title,
  description,
  hint,
  total,
  formatTotal = formatCurrency,
  used = 0,
  ...state
}: LimitOverviewProps) {
  // The texts come from this namespace for both kinds of limit. In the leftover text the
  // placeholder named "used" receives what remains: a total of 100 with 30 used gives 70 of 100,
  // and the bar stands at (100 - 30) / 100 * 100 = 70. The test for total > 0 keeps that division
  // away from zero.
  const { t } = useTranslation('PremiumRateView');
  return (
    <>
      <DefaultSubscriptionIcon size={64} marginBottom={16} />
      <AccessibilityTitle marginBottom={description ? 0 : 24}>{title}</AccessibilityTitle>
      {description ? (
        <Expandable marginBottom={24} accessibilityDescriptionHint={hint}>
          {description}
        </Expandable>
      ) : null}
      {state.isLoading && <SkeletonProductSection />}
      {total !== undefined && (
        <Box marginBottom={16}>
          <ProductInfoTile icon={<CircledBasketIcon />}>{formatTotal(total) + t('Month')}</ProductInfoTile>
        </Box>
      )}
      <SelectedContextTile />
      {total !== undefined && total > 0 && !state.hidesLeftover && (
        <Tile>
          <Tile.Header>
            <Row flex={1} alignItems="center" gap={16}>
              <Typography variant="bodyMedium1" flex={1}>
                {t('Remaining', { used: formatCurrency(total - used), total: formatCurrency(total) })}
              </Typography>
              <ProgressBar flex={1} value={((total - used) / total) * 100} />
            </Row>
          </Tile.Header>
        </Tile>
      )}
    </>
  );
}
