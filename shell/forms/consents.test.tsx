/*
 * Runs both consent sections on the real useConsents hook, through a form that loads a list and
 * prints the answer of its last validation on the send button. The tests follow that answer, the
 * warning and the boxes as the customer ticks and sends.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { device } from '@/platform/simulatedDevice';
import { renderScreen } from '@/test/renderScreen';
import { PrimaryButton } from '@/ui-kit';

import { ConsentsSection } from './ConsentsSection';
import { RegulationsSections } from './RegulationsSections';
import { useConsents, type FormConsent } from './useConsents';

const documents = [{ name: 'Regulamin', url: 'https://zorvo.example/regulamin' }];
/**
 * The required consent arrives ticked, and loading must clear that, or the first send would answer
 * true. The second has neither a required flag nor documents, so it covers the fields that may be
 * absent.
 */
const list: FormConsent[] = [
  { id: 'data', title: 'Dane', content: 'Zgoda na dane', required: true, checked: true, documents },
  { id: 'offers', title: 'Oferty', content: 'Zgoda na oferty' },
];

/**
 * With accept the form shows the single box for the regulations, otherwise the list of consents.
 */
function Form({ accept }: { accept?: string }) {
  const consents = useConsents();
  const [answer, setAnswer] = useState('');
  const { setInitialConsents } = consents;
  return (
    <>
      <PrimaryButton onPress={() => setInitialConsents(list)}>Wczytaj</PrimaryButton>
      <PrimaryButton onPress={() => setAnswer(String(consents.validateAllRequiredSelected()))}>
        {`Wyślij ${answer}`}
      </PrimaryButton>
      {accept ? (
        <RegulationsSections consentsHook={consents} documentsAcceptCheckboxTitle={accept} />
      ) : (
        <ConsentsSection consentsHook={consents} selectAllTitle="Wszystkie" selectAllDescription="" />
      )}
    </>
  );
}

const press = (name: string | RegExp) => fireEvent.press(screen.getByText(name));
const tick = (name: RegExp) => fireEvent.press(screen.getByRole('checkbox', { name }));
const warning = 'Musisz zaznaczyć wszystkie wymagane zgody, aby kontynuować';

test('a required consent holds the form back until it is ticked by the customer', () => {
  renderScreen(<Form />);
  press('Wczytaj');
  press(/Wyślij/);
  expect(screen.getByText('Wyślij false')).toBeVisible();
  expect(screen.getByText(warning)).toBeVisible();

  // Unfolds the list, so that the single consents can be ticked.
  press('Rozwiń');
  // An optional tick has the list judged again, but the required consent is still open and the
  // warning stays.
  tick(/^Oferty/);
  expect(screen.getByText(warning)).toBeVisible();
  tick(/^Dane/);
  expect(screen.queryByText(warning)).toBeNull();
  expect(screen.getByRole('checkbox', { name: /Wszystkie/ })).toBeChecked();
});

test('one box accepts the regulations, which open outside the app', () => {
  // The record of opened addresses is shared, so it is emptied first.
  device.opened = [];
  renderScreen(<Form accept="Akceptuję" />);
  press('Wczytaj');
  press('Regulamin');
  expect(device.opened).toEqual(['https://zorvo.example/regulamin']);

  // The warning is part of the name of the checkbox, which is why it is found by that text.
  press(/Wyślij/);
  expect(screen.getByRole('checkbox', { name: /Musisz zaakceptować regulamin/ })).not.toBeChecked();
  tick(/^Akceptuję/);
  press(/Wyślij/);
  expect(screen.getByText('Wyślij true')).toBeVisible();
});
