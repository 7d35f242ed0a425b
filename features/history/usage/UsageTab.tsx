/*
 * Sums up the usage of the selected number in three tiles, for data, voice and messages, each with
 * its cost and a way to the details. Above them a tile shows the chosen range and opens the screen
 * that changes it. Figures, loading state and navigation come from the summary hook. A number
 * whose usage is not counted gets a single information tile instead.
 */
import { useTranslation } from '@/core/i18n';
import { selectUsageHistoryConnectionType, useAppSelector, type UsageConnectionType } from '@/core/store';
import { useAppNavigation } from '@/shell/navigation';
import {
  CallIcon,
  CircledCalendarIcon,
  DefaultSubscriptionIcon,
  LoadProblem,
  MessageIcon,
  SectionTitle,
  SimpleTile,
  SkeletonTileWithIcon,
  TextWithAmount,
  Tile,
  Typography,
} from '@/ui-kit';

import { dateRangeText, daysText } from './usageTexts';
import { useUsageHistory } from './useUsageHistory';
import { useUsageHistorySummary } from './useUsageHistorySummary';
import { InactiveUsageTile } from './InactiveUsageTile';

const ICON = 36;

/**
 * The order here is the order on the screen. As const keeps each kind a literal, which the summary
 * functions and translation keys need; as plain strings they would not fit UsageConnectionType.
 */
const kinds = [
  { kind: 'data', icon: <DefaultSubscriptionIcon size={ICON} /> },
  { kind: 'voice', icon: <CallIcon size={ICON} /> },
  { kind: 'sms_mms', icon: <MessageIcon size={ICON} /> },
] as const;

/** What was used in the chosen range and what it cost, kind by kind. */
export function UsageTab() {
  const navigation = useAppNavigation();
  const summary = useUsageHistorySummary();
  // The next screen shows it at once, and a business learns here already that it may not see it.
  useUsageHistory(useAppSelector(selectUsageHistoryConnectionType));

  // Must stay below the hooks, which have to run on each render, including the history call whose
  // result is not used here.
  if (summary.showInactiveUsageTile) return <InactiveUsageTile />;
  // The range tile stays in place during loading and after a failure, so another range can still
  // be chosen. Only the three kinds turn into skeletons, one for each, so the layout keeps its
  // shape. A failure adds the retry above the tiles and does not replace them.
  return (
    <>
      <SimpleTile
        border
        marginBottom={24}
        icon={<CircledCalendarIcon size={ICON} />}
        onPress={() => navigation.navigate('SelectDateView')}
      >
        <Typography variant="bodyMedium2">{daysText(summary.days)}</Typography>
      </SimpleTile>
      <SectionTitle>{dateRangeText(summary.days)}</SectionTitle>
      {summary.hasFailed && <LoadProblem onRetry={summary.refetch} />}
      {kinds.map(({ kind, icon }) =>
        summary.isLoading ? (
          <SkeletonTileWithIcon key={kind} marginBottom={16} />
        ) : (
          <Tile key={kind} marginBottom={16}>
            <Tile.Header
              alignItems="center"
              leftIcon={icon}
              onPress={() => summary.navigateUsageDetails(kind, undefined, true)}
            >
              <KindSummary
                kind={kind}
                usage={summary.usageSummary(kind)}
                cost={summary.paymentsSummary(kind)}
              />
            </Tile.Header>
          </Tile>
        ),
      )}
    </>
  );
}

/**
 * The cost is required, but the usage may be missing or empty; its line is then left out and the
 * name stands alone beside the cost.
 */
function KindSummary({ kind, usage, cost }: { kind: UsageConnectionType; usage?: string; cost: string }) {
  const { t } = useTranslation('UsageHistoryView');
  return (
    <TextWithAmount amount={cost}>
      <Typography variant="bodyMedium2">{t(kind)}</Typography>
      {usage ? <Typography variant="bodyMedium1">{usage}</Typography> : null}
    </TextWithAmount>
  );
}
