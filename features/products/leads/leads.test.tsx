/*
 * Runs the lead screens inside their navigation group against prepared answers, and checks what is
 * shown, what is sent and where the customer ends up. The helper open mounts one screen with
 * default accounts, ways of contact, a form and contract data, and each test replaces just the
 * answers it is about. Requests are read back from the recorded calls, apart for leads and for
 * event reports.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import type { RouteName } from '@/shell/navigation';
import { account } from '@/test/account';
import { openGroup, press, settle } from '@/test/openGroup';

import { leadGroup } from './LeadGroup';

beforeEach(() => {
  jest.useFakeTimers();
});
// Real timers come back after each test, so that the faked ones do not leak into the next.
afterEach(() => jest.useRealTimers());

const numbers = (...msisdns: string[]) => msisdns.map((msisdn) => ({ msisdn }));
const accounts = [
  account('1', { subscriptions: numbers('48600100101', '48600100102', '48600100103') }),
  account('2', { type: 'Mix', subscriptions: numbers('48600100104') }),
];
/**
 * The optional consent comes first here, while the test below ticks the required one first, so the
 * order of ticking can be told from that of the list.
 */
const form = {
  type: 'offer',
  consents: [
    { id: 'news', title: 'Nowości' },
    { id: 'call', title: 'Rozmowa', required: true },
  ],
  formDescription: 'Zadzwonimy z ofertą.',
  successSubmitDescription: 'Zadzwonimy jutro.',
};
/**
 * The key under which the answer for one number's contract is prepared.
 */
const contract = (msisdn: string) => `GET /api/v1/subscription/${msisdn}/contract-data`;
const failure = Response.json({ status: 500 }, { status: 500 });

/**
 * The answers given are spread last and so win over the defaults. With an empty context no number
 * is selected.
 */
async function open(name: RouteName, params: object, answers: object = {}, context: object = {}) {
  const view = await openGroup(leadGroup, name, {
    params,
    context,
    elsewhere: ['SelectContextView'],
    answers: {
      'GET /api/v1/sso/client': { accounts },
      'GET /api/v1/contact/available-forms': { options: [{ id: 'lead' }, { id: 'chat' }, { id: 'fax' }] },
      'GET /api/v1/contact/lead': form,
      'POST /api/v1/contact/lead': new Response(null, { status: 204 }),
      [contract('48600100101')]: { isContractEnding: true },
      [contract('48600100102')]: { isContractEnding: false },
      ...answers,
    },
  });
  // POST is asked for because the form definition is read by GET from the same path.
  const sentTo = (path: string) =>
    view.request.mock.calls
      .filter(([url, options]) => url.endsWith(path) && options?.method === 'POST')
      .map(([, options]) => JSON.parse(options!.body as string) as object);
  // Both are functions, so that they read the calls made up to the moment of asking, not up to the
  // opening.
  return { ...view, sent: () => sentTo('/contact/lead'), reports: () => sentTo('/event') };
}

/**
 * The label is matched by its beginning alone, so more text may follow it.
 */
const type = async (text: string) => {
  fireEvent.changeText(screen.getByLabelText(/^Numer telefonu kontaktowego/), text);
  await settle();
};
const consentError = 'Potwierdzenie zgód jest niezbędne do kontaktu z Tobą';
const numberError = 'Wpisz 9 cyfrowy numer telefonu';
/**
 * The part of a sent request that does not depend on what is typed or ticked.
 */
const request = { formId: 'pomoc', type: 'offer', formType: 'Nowa umowa' };
const formParams = { leadId: 'pomoc', formType: 'Nowa umowa' };

describe('the choice of an offer', () => {
  test('a single contract that ends is renewed without asking which', async () => {
    // With skipSelectContact the press leads past the ways of contact, straight to the form's
    // header.
    const { getState } = await open('LeadSelectOfferView', { leadId: 'pomoc', skipSelectContact: true });
    await press('Przedłuż umowę');
    screen.getByRole('header', { name: 'Rozmowa telefoniczna' });
    // Of the default contracts only that of 48600100101 ends, so it is taken without a question.
    expect(getState().user.context).toMatchObject({ msisdn: '48600100101', billAccountCode: '1' });
  });

  test('among several contracts the customer chooses, and goes on to the ways of contact', async () => {
    const { opened } = await open(
      'LeadSelectOfferView',
      { leadId: 'b' },
      { [contract('48600100103')]: { permanentContract: true } },
    );
    await press('Przedłuż umowę');
    // A permanent contract may be renewed too, so 48600100103 joins 48600100101, while 48600100102
    // stays out. The next screen travels along with its params, leadId included.
    expect(opened).toHaveBeenCalledWith('SelectContextView', {
      msisdns: ['48600100101', '48600100103'],
      onlyMsisdns: true,
      destinationScreen: ['LeadSelectContactView', { leadId: 'b', formType: 'Przedłuż umowę' }],
    });
  });

  test('of many contracts six are read at a time, and nobody waits for the last', async () => {
    // Twenty numbers, from 48600200100 to 48600200119.
    const many = Array.from({ length: 20 }, (_, index) => String(48600200100 + index));
    const { request } = await open(
      'LeadSelectOfferView',
      { leadId: 'b' },
      {
        'GET /api/v1/sso/client': { accounts: [account('1', { subscriptions: numbers(...many) })] },
        // These are never answered.
        ...Object.fromEntries(many.map((msisdn) => [contract(msisdn), new Promise(() => undefined)])),
      },
    );
    screen.getByRole('button', { name: 'Nowa umowa' });
    // As no contract is ever answered, no place becomes free for a seventh read and the count
    // stays at six.
    expect(request.mock.calls.filter(([url]) => url.endsWith('/contract-data'))).toHaveLength(6);
  });

  test('a new contract is about no number; without ways of contact the form opens', async () => {
    const { getState } = await open(
      'LeadSelectOfferView',
      { leadId: 'b' },
      { 'GET /api/v1/contact/available-forms': failure, [contract('48600100101')]: failure },
      { msisdn: '48600100102', billAccountCode: '1' },
    );
    // One contract fails to load and the other does not end, so nothing is left to renew.
    expect(screen.queryByRole('button', { name: 'Przedłuż umowę' })).toBeNull();
    await press('Nowa umowa');
    // The test began with 48600100102 selected, so this shows that the choice cleared it.
    expect(getState().user.context.msisdn).toBeUndefined();
    screen.getByLabelText('Logo Tarvik');
  });
});

test('only the ways of contact that are offered show', async () => {
  await open('LeadSelectContactView', formParams);
  // The answer names lead, chat and fax. The view has no channel for fax, and call and offer are
  // not in the answer, so two of its four buttons remain.
  expect(screen.getAllByRole('button', { name: /Zorvo|Czat|Zadzwoń|Formularz/ })).toHaveLength(2);
  screen.getByRole('button', { name: /^Czat z konsultantem/ });
  await press(/^Oferta Zorvo/);
  screen.getByRole('header', { name: 'Rozmowa telefoniczna' });
});

describe('the form', () => {
  test('says at once what is missing, and sends what was ticked after a confirmation', async () => {
    const { sent } = await open('LeadFormView', formParams);
    // Eight digits, one fewer than the error asks for.
    await type('60010010');
    await press('Zaplanuj połączenie');
    screen.getByText(numberError);
    screen.getByText(consentError);

    await type('600100104');
    // A valid number clears its error while it is typed, without another attempt to send.
    expect(screen.queryByText(numberError)).toBeNull();
    await press('Rozwiń');
    await press('Rozmowa', 'checkbox');
    await press('Nowości', 'checkbox');
    expect(screen.queryByText(consentError)).toBeNull();

    await press('Zaplanuj połączenie');
    // Declining closes the alert without a request, and the form can be sent again.
    await press('Nie teraz');
    expect(sent()).toEqual([]);
    await press('Zaplanuj połączenie');
    await press('Potwierdzam');
    const consentDecisions = ['call', 'news'].map((id) => ({ id, decision: 'selected' }));
    // The typed 600100104 gains the prefix 48 and is found in the second account, hence the brand
    // Mix. No number was selected, so clientMsisdn is absent.
    expect(sent()).toEqual([{ ...request, contactMsisdn: '48600100104', consentDecisions, brand: 'Mix' }]);
    screen.getByRole('header', { name: 'Potwierdzenie rozmowy telefonicznej' });
    screen.getByText('Zadzwonimy jutro.');
  });

  test('a form without a type needs no confirmation; a refusal is told', async () => {
    // An empty definition has neither a type nor consents, so a single press sends the request.
    const { sent } = await open(
      'LeadFormView',
      formParams,
      { 'GET /api/v1/contact/lead': {}, 'POST /api/v1/contact/lead': failure },
      { msisdn: '48600100101', billAccountCode: '1' },
    );
    await press('Zaplanuj połączenie');
    const msisdn = '48600100101';
    // The field starts with the selected number, so the number asked about and the one to call
    // agree.
    expect(sent()).toEqual([
      {
        ...request,
        type: '',
        clientMsisdn: msisdn,
        contactMsisdn: msisdn,
        consentDecisions: [],
        brand: 'Postpaid',
      },
    ]);
    screen.getByRole('header', { name: 'Przepraszamy, nie udało się potwierdzić rozmowy' });
  });

  test.each([
    [{}, {}],
    [
      { msisdn: '48600100104', billAccountCode: '2' },
      { msisdn: '48600100104', brand: 'Mix' },
    ],
  ])('is reported once, with the number %j that it is about', async (context, about) => {
    const { reports } = await open('LeadFormView', { leadId: 'pomoc', formType: '' }, {}, context);
    // Typing renders the form again and changes the number to call; still exactly one report is
    // expected.
    await type('600100101');
    expect(reports()).toEqual([
      expect.objectContaining({
        eventType: 'contact_form_selection',
        formType: '',
        sourceId: 'pomoc',
        ...about,
      }),
    ]);
  });

  test('can be asked for again when it could not be had', async () => {
    const { request } = await open('LeadFormView', formParams, { 'GET /api/v1/contact/lead': failure });
    expect(screen.queryByRole('button', { name: 'Zaplanuj połączenie' })).toBeNull();
    // From here on requests succeed with an empty definition, which is enough for the form and its
    // button.
    request.mockImplementation(() => Promise.resolve(Response.json({})));
    await press('Spróbuj ponownie');
    screen.getByRole('button', { name: 'Zaplanuj połączenie' });
  });
});
