/*
 * Checks that a failed load is not final: the first call of the loader rejects, the load error
 * offers a button, and pressing it calls the loader again, which now yields the component.
 */
import { screen, userEvent } from '@testing-library/react-native';

import { renderScreen } from '@/test/renderScreen';
import { Typography } from '@/ui-kit';

import { lateScreen } from './lateScreen';

const Hello = () => <Typography>Dzień dobry</Typography>;

test('code that could not be loaded is asked for again', async () => {
  const Late = lateScreen(
    jest.fn().mockRejectedValueOnce(new Error('Network request failed')).mockResolvedValue(Hello),
  );
  renderScreen(<Late />);
  await userEvent.press(await screen.findByRole('button'));
  expect(await screen.findByText('Dzień dobry')).toBeOnTheScreen();
});
