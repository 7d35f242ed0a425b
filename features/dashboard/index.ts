export { dashboardGroup } from './DashboardGroup';
export { MainView } from './screens/MainView';
