/*
 * Runs `useContacts` through a small component that prints the size of the phone book and the name
 * found for each number. One test covers matching and duplicates, the other a refusal followed by
 * a return to the app.
 */
import { focusManager } from '@tanstack/react-query';
import { act, waitFor } from '@testing-library/react-native';

import { device } from '@/platform/simulatedDevice';
import { renderScreen } from '@/test/renderScreen';
import { Typography } from '@/ui-kit';

import { useContacts } from './useContacts';

/**
 * Five written numbers give four contacts, because one that cleans up to nothing is dropped. Mama
 * and Dom share a number, and Mama comes first.
 */
const phoneBook = [
  { name: 'Mama', phoneNumbers: ['+48 600 100 101', '22 555 01 01'] },
  { name: 'Dom', phoneNumbers: ['600100101', 'brak'] },
  { name: 'Biuro', phoneNumbers: ['0048600100105'] },
];

function Names({ numbers }: { numbers: string[] }) {
  const { contacts, getContactName } = useContacts();
  return (
    <>
      <Typography>{`${contacts.length} w książce`}</Typography>
      {numbers.map((number) => (
        <Typography key={number}>{`${number}: ${getContactName(number) ?? '?'}`}</Typography>
      ))}
    </>
  );
}

test('a number is known by the first name that the phone book has for it, however either is written', async () => {
  const { findByText, getByText } = renderScreen(
    <Names numbers={['600 100 101', '48600100101', '225550101', '600100105']} />,
    { device: { contacts: phoneBook } },
  );
  await findByText('4 w książce');
  for (const line of ['600 100 101: Mama', '48600100101: Mama', '225550101: Mama', '600100105: ?']) {
    getByText(line);
  }
});

test('a phone book that may not be read counts as empty until the customer comes back from allowing it', async () => {
  const { cache, getByText, findByText } = renderScreen(<Names numbers={['600100101']} />, {
    device: { contacts: undefined },
  });
  // A refusal gives an empty list and not an error, so the query still ends in `success`. Without
  // this wait, the `?` could merely mean that it is loading.
  await waitFor(() => expect(cache.getQueryState(['phone-book'])?.status).toBe('success'));
  getByText('600100101: ?');

  device.contacts = phoneBook;
  // Regaining focus reads the phone book again, despite the infinite stale time, because the list
  // is still empty.
  act(() => {
    focusManager.setFocused(false);
    focusManager.setFocused(true);
  });
  await findByText('600100101: Mama');
  // The focus manager is shared, so the forced state is lifted before another test uses it.
  focusManager.setFocused(undefined);
});
