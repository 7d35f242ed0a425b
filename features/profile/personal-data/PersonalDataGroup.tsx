import { FlowStack, loadedScreen, type ScreenProps } from '@/shell/navigation';

import { AddressEmailOtpView } from './AddressEmailOtpView';
import { AddressEmailResultView } from './AddressEmailResultView';
import { AddressEmailView } from './AddressEmailView';
import { ContactInformationView } from './ContactInformationView';
import { CorrespondenceAddressEditFormView } from './CorrespondenceAddressEditFormView';
import { CorrespondenceAddressEditStatusView } from './CorrespondenceAddressEditStatusView';
import { CorrespondenceListView } from './CorrespondenceListView';
import { PersonalDataView } from './PersonalDataView';
import { personalDataFlow } from './usePersonalDataActor';

declare module '@/shell/navigation/routes' {
  interface AppRoutes {
    PersonalDataGroup: { shows: 'emails' | 'addresses' } | undefined;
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

const email = { titleKey: 'ViewTitles:AddressEmailView' } as const;

const screens = [
  loadedScreen('PersonalDataView', PersonalDataView),
  loadedScreen('ContactInformationView', ContactInformationView),
  loadedScreen('AddressEmailView', AddressEmailView, email),
  loadedScreen('AddressEmailOtpView', AddressEmailOtpView, email),
  loadedScreen('AddressEmailResultView', AddressEmailResultView, email),
  loadedScreen('CorrespondenceListView', CorrespondenceListView),
  loadedScreen('CorrespondenceAddressEditFormView', CorrespondenceAddressEditFormView),
  loadedScreen('CorrespondenceAddressEditStatusView', CorrespondenceAddressEditStatusView),
];

const listEvents = { emails: 'ShowEmailsList', addresses: 'ShowCorrespondenceAddressList' } as const;

export const PersonalDataGroup = ({ route: { params } }: ScreenProps<'PersonalDataGroup'>) => (
  <FlowStack flow={personalDataFlow} first={params && listEvents[params.shows]} screens={screens} />
);
