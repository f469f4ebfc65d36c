import { act, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { showScreen } from '@/testing/showScreen';
import { phone } from '@/testing/phone';

import { usePhoneNumber } from './usePhoneNumber';

jest.useFakeTimers();

const PhoneNumber = () => <Text testID="number">{usePhoneNumber()}</Text>;

test.each([
  { os: 'android', login: '0639980001', own: '0639980002', found: '0639980001' },
  { os: 'android', login: 'claire@mail.example', own: '0639980002', found: '0639980002' },
  { os: 'android', login: 'claire@mail.example', own: 'unknown', found: '' },
  { os: 'ios', login: 'claire@mail.example', own: '0639980002', found: '' },
])('$login on $os with the line $own has the number "$found"', async ({ os, login, own, found }) => {
  phone.play({ os, phoneNumber: own });
  showScreen(PhoneNumber, { biometryStore: { getValueFromBiometry: async () => ({ secret: login }) } });
  await act(async () => {});
  expect(screen.getByTestId('number')).toHaveTextContent(found);
});
