/*
 * Checks on a real native stack that pressing the button of a result twice goes back by one screen
 * only. The start screen opens two screens in a row, and the result closes itself with goBack.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, screen } from '@testing-library/react-native';

import { pressTwice, settle } from '@/test/openGroup';
import { renderScreen } from '@/test/renderScreen';
import { PrimaryButton, Typography } from '@/ui-kit';

import { useAppNavigation, type Routes } from '../navigation/routes';
import { ResultScreen } from './ResultScreen';

beforeEach(() => {
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

const Stack = createNativeStackNavigator<Routes>();

function Start() {
  const navigation = useAppNavigation();
  const order = () => {
    navigation.navigate('TodoView');
    navigation.navigate('UnknownOutcomeView', { place: 'products' });
  };
  return <PrimaryButton onPress={order}>Zamów</PrimaryButton>;
}
const Below = () => <Typography variant="bodyMedium1">Usługi</Typography>;
/**
 * This goBack has no guard of its own: ResultScreen wraps it in whileHere.
 */
function Result() {
  const navigation = useAppNavigation();
  return <ResultScreen icon={null} title="Gotowe" button="Zamknij" onPress={() => navigation.goBack()} />;
}

// The last getByText is the assertion, since it throws when "Usługi" is not on the screen.
test('a result that is closed twice at once leaves what lies below it open', async () => {
  renderScreen(
    <Stack.Navigator>
      <Stack.Screen name="SplashScreenView" component={Start} />
      <Stack.Screen name="TodoView" component={Below} />
      <Stack.Screen name="UnknownOutcomeView" component={Result} />
    </Stack.Navigator>,
  );
  fireEvent.press(screen.getByRole('button', { name: 'Zamów' }));
  await settle();
  await pressTwice('Zamknij');
  screen.getByText('Usługi');
});
