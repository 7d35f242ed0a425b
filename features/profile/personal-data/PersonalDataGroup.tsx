/*
 * Ties the states of the personal data flow to their screens and declares the routes with their
 * params. FlowStack gets the flow, the table of screens and, if the caller asked for one of the
 * lists, the event to begin with. The views send their events to the same flow through
 * usePersonalDataActor.
 */
import { FlowStack, loadedScreen, type ScreenProps, type StateScreens } from '@/shell/navigation';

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
    /**
     * Without params the group opens with no first event; with them it is sent to one of the two
     * lists.
     */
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

/**
 * The form, the code and the result of the e-mail change share this title.
 */
const email = { titleKey: 'ViewTitles:AddressEmailView' } as const;

/**
 * The type is derived from the flow, so the table is checked against it. The keys are state names,
 * which the result views also use, as in AddressEmailResultView.Error. ExitProcess has no screen.
 */
const screens: StateScreens<typeof personalDataFlow> = {
  PersonalDataView: loadedScreen('PersonalDataView', PersonalDataView),
  ContactInformationView: loadedScreen('ContactInformationView', ContactInformationView),
  AddressEmailView: loadedScreen('AddressEmailView', AddressEmailView, email),
  AddressEmailOtpView: loadedScreen('AddressEmailOtpView', AddressEmailOtpView, email),
  AddressEmailResultView: loadedScreen('AddressEmailResultView', AddressEmailResultView, email),
  CorrespondenceListView: loadedScreen('CorrespondenceListView', CorrespondenceListView),
  CorrespondenceAddressEditFormView: loadedScreen(
    'CorrespondenceAddressEditFormView',
    CorrespondenceAddressEditFormView,
  ),
  CorrespondenceAddressEditStatusView: loadedScreen(
    'CorrespondenceAddressEditStatusView',
    CorrespondenceAddressEditStatusView,
  ),
  ExitProcess: undefined,
};

/**
 * Translates the route's param into an event of the flow: 'emails' becomes ShowEmailsList.
 */
const listEvents = { emails: 'ShowEmailsList', addresses: 'ShowCorrespondenceAddressList' } as const;

/**
 * Missing params make first undefined instead of failing on params.shows.
 */
export const PersonalDataGroup = ({ route: { params } }: ScreenProps<'PersonalDataGroup'>) => (
  <FlowStack flow={personalDataFlow} first={params && listEvents[params.shows]} screens={screens} />
);
