import { act } from '@testing-library/react-native';

import { showScreen } from '@/testing/showScreen';
import { phone } from '@/testing/phone';

import { useGeolocPermission } from './useGeolocPermission';

jest.useFakeTimers();

test('a permission given in the settings is known when the application is back, and not asked for again', async () => {
  let permission = {} as ReturnType<typeof useGeolocPermission>;
  phone.permit('location', 'blocked');
  showScreen(() => {
    permission = useGeolocPermission();
    return null;
  });
  expect(permission).toMatchObject({ isUpdateStatus: false, hasToGoToSetting: false });
  await act(async () => {});
  expect(permission).toMatchObject({ isUpdateStatus: true, hasToGoToSetting: true });

  const onDone = jest.fn();
  await act(() => permission.requestPermissions(onDone));
  expect(permission.requestPermissionsResult).toBe('blocked');
  expect(onDone).toHaveBeenCalledTimes(1);

  await act(async () => {
    phone.toBackground();
    phone.permit('location', 'granted');
    phone.toForeground();
  });
  expect(permission).toMatchObject({ isPermissionGranted: true, hasToGoToSetting: false });
  await act(() => permission.requestPermissions(onDone));
  expect(onDone).toHaveBeenCalledTimes(1);
});
