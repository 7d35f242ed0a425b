import { FlowStack, screen } from '@/shell/navigation';

import { AddressEmailOtpView } from './AddressEmailOtpView';
import { AddressEmailResultView } from './AddressEmailResultView';
import { AddressEmailView } from './AddressEmailView';
import { ContactInformationView } from './ContactInformationView';
import { CorrespondenceAddressEditFormView } from './CorrespondenceAddressEditFormView';
import { CorrespondenceAddressEditStatusView } from './CorrespondenceAddressEditStatusView';
import { CorrespondenceListView } from './CorrespondenceListView';
import { PersonalDataView } from './PersonalDataView';

declare module '@/shell/navigation/routes' {
  interface AppRoutes {
    PersonalDataView: undefined;
    ContactInformationView: undefined;
    AddressEmailView: undefined;
    AddressEmailOtpView: undefined;
    AddressEmailResultView: undefined;
    CorrespondenceListView: undefined;
    CorrespondenceAddressEditFormView: undefined;
    CorrespondenceAddressEditStatusView: undefined;
  }
}

const email = { titleKey: 'ViewTitles:AddressEmailView' };

const screens = [
  screen('PersonalDataView', PersonalDataView, { titleKey: 'ViewTitles:PersonalDataView' }),
  screen('ContactInformationView', ContactInformationView, { titleKey: 'ViewTitles:ContactInformationView' }),
  screen('AddressEmailView', AddressEmailView, email),
  screen('AddressEmailOtpView', AddressEmailOtpView, email),
  screen('AddressEmailResultView', AddressEmailResultView, email),
  screen('CorrespondenceListView', CorrespondenceListView, { titleKey: 'ViewTitles:CorrespondenceListView' }),
  screen('CorrespondenceAddressEditFormView', CorrespondenceAddressEditFormView, {
    titleKey: 'ViewTitles:CorrespondenceAddressEditFormView',
  }),
  screen('CorrespondenceAddressEditStatusView', CorrespondenceAddressEditStatusView, {
    titleKey: 'ViewTitles:CorrespondenceAddressEditStatusView',
  }),
];

export const PersonalDataGroup = () => <FlowStack service="personalDataService" screens={screens} />;
