export { historyGroup } from './HistoryGroup';
export { useUsageHistoryNavigation } from './usage/useUsageHistoryNavigation';
