/*
 * Renders the home screen and passes on none of the props it is given.
 */
import { MainView } from './MainView';

export const MainCommonView = () => <MainView />;
