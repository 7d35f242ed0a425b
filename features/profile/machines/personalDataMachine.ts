/*
 * Leads from the personal data to one of two lists and back. BACK closes a list first and ends the
 * flow only from PersonalDataView.
 */
import { setup } from 'xstate';

declare module '@/shell/machines/flowMachines' {
  interface FlowMachines {
    personalDataService: typeof personalDataMachine;
  }
}

type Event = { type: 'ShowEmailsList' } | { type: 'ShowCorrespondenceAddressList' } | { type: 'BACK' };

/**
 * The id differs from the constant's name; an absolute target would have to start with
 * #ContractAddressMachine.
 */
export const personalDataMachine = setup({ types: { events: {} as Event } }).createMachine({
  id: 'ContractAddressMachine',
  initial: 'PersonalDataView',
  states: {
    PersonalDataView: {
      on: {
        ShowEmailsList: 'ContactInformationView',
        ShowCorrespondenceAddressList: 'CorrespondenceListView',
        BACK: 'ExitProcess',
      },
    },
    ContactInformationView: { on: { BACK: 'PersonalDataView' } },
    CorrespondenceListView: { on: { BACK: 'PersonalDataView' } },
    ExitProcess: { type: 'final' },
  },
});
