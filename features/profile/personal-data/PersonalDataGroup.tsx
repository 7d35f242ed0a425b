import { FlowStack, screen } from '@/shell/navigation';
import { TodoView } from '@/shell/screens';

import { AddressEmailOtpView } from './AddressEmailOtpView';
import { AddressEmailResultView } from './AddressEmailResultView';
import { AddressEmailView } from './AddressEmailView';
import { ContactInformationView } from './ContactInformationView';
import { PersonalDataView } from './PersonalDataView';

declare module '@/shell/navigation/routes' {
  interface AppRoutes {
    PersonalDataView: undefined;
    ContactInformationView: undefined;
    AddressEmailView: undefined;
    AddressEmailOtpView: undefined;
    AddressEmailResultView: undefined;
    CorrespondenceListView: undefined;
  }
}

const email = { titleKey: 'ViewTitles:AddressEmailView' };

const screens = [
  screen('PersonalDataView', PersonalDataView, { titleKey: 'ViewTitles:PersonalDataView' }),
  screen('ContactInformationView', ContactInformationView, { titleKey: 'ViewTitles:ContactInformationView' }),
  screen('AddressEmailView', AddressEmailView, email),
  screen('AddressEmailOtpView', AddressEmailOtpView, email),
  screen('AddressEmailResultView', AddressEmailResultView, email),
  screen('CorrespondenceListView', TodoView, { titleKey: 'ViewTitles:CorrespondenceListView' }),
];

export const PersonalDataGroup = () => <FlowStack service="personalDataService" screens={screens} />;
