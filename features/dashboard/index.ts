export { dashboardGroup } from './DashboardGroup';
export { MainCommonView } from './home/MainGroup';
