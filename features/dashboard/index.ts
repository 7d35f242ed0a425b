export { dashboardScreens } from './dashboardScreens';
export { MainCommonView } from './home/MainGroup';
