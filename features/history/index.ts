export { historyGroup as historyScreens } from './HistoryGroup';
export { useUsageHistoryNavigation } from './usage/useUsageHistoryNavigation';
