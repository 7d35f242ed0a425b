/*
 * Puts the section on its real hook in a small form and drives it by focus, typing and blur. The
 * form prints the answer of validateConfirmationInput as "gotowe" or "niegotowe", so the tests
 * read the hook's verdict from the screen, next to the error texts and the number of fields.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { renderScreen } from '@/test/renderScreen';
import { PrimaryButton, Typography } from '@/ui-kit';

import { CommonRegexps } from './CommonRegexps';
import { EmailConfirmationSection } from './EmailConfirmationSection';
import { useInputConfirmation } from './useInputConfirmation';

function Form({ known }: { known?: string }) {
  const email = useInputConfirmation(CommonRegexps.EMAIL_REGEXP, known);
  return (
    <>
      <EmailConfirmationSection title="E-mail" confirmationTitle="Powtórz" emailConfiguration={email} />
      <Typography>{email.validateConfirmationInput() ? 'gotowe' : 'niegotowe'}</Typography>
      <PrimaryButton onPress={() => email.fillIn('stored@example')}>Użyj zapisanego</PrimaryButton>
    </>
  );
}

/**
 * Both fields have the same label, so the first is 0 and the repeat is 1. They are looked up anew
 * each time, since the repeat appears only partway through.
 */
const fields = () => screen.getAllByLabelText('Adres e-mail, Wymagane');
/**
 * The blur matters: it runs the checks, and typing alone brings up no error.
 */
function enter(index: number, text: string) {
  fireEvent(fields()[index]!, 'focus');
  fireEvent.changeText(fields()[index]!, text);
  fireEvent(fields()[index]!, 'blur', { nativeEvent: {} });
}

test('the address that is known already needs no second entry', () => {
  renderScreen(<Form known="anna@example.com" />);
  fireEvent(fields()[0]!, 'focus');
  fireEvent(fields()[0]!, 'blur', { nativeEvent: {} });
  expect(fields()).toHaveLength(1);
  expect(screen.getByText('gotowe')).toBeVisible();
});

test('another address is typed twice, and blanks around it do not count', () => {
  renderScreen(<Form known="anna@example.com" />);
  enter(0, ' nowa@example.com ');
  expect(screen.getByText('niegotowe')).toBeVisible();

  // A screen reader has to tell them apart.
  expect(fields().map(({ props }) => props['accessibilityHint'] as string)).toEqual(['E-mail', 'Powtórz']);

  // An empty repeat gets the same message as a malformed address; only a filled one is compared
  // with the first.
  enter(1, '');
  expect(screen.getByText('Adres e-mail jest niepoprawny')).toBeVisible();
  enter(1, 'nova@example.com');
  expect(screen.getByText('Podane adresy e-mail są różne')).toBeVisible();

  enter(1, 'nowa@example.com');
  expect(screen.queryByText('Podane adresy e-mail są różne')).toBeNull();
  expect(screen.getByText('gotowe')).toBeVisible();
});

// "stored@example" has no ending after a dot, so the pattern refuses it. The value filled in
// counts as its own repeat, so no second field appears.
test('an address that a button fills in is checked at once, without the customer touching the field', () => {
  renderScreen(<Form />);
  expect(screen.getByText('niegotowe')).toBeVisible();
  fireEvent.press(screen.getByText('Użyj zapisanego'));
  expect(screen.getByText('Adres e-mail jest niepoprawny')).toBeVisible();
  expect(fields()).toHaveLength(1);
});
