import { act, render, screen } from '@testing-library/react-native';
import { observer } from 'mobx-react-lite';
import { Text } from 'react-native';

import { updateAppConfig } from '@/core/config/appConfig';
import { DistantConfigStore } from '@/core/config/remote/DistantConfigStore';
import { StoresContext } from '@/core/stores';
import type { RootStore } from '@/core/stores';

import { useFlag } from './useFlag';

const Flags = observer(function Flags() {
  const flags = useFlag('ENABLE_PTO', 'ENABLE_URL_FALLBACK_IOS', 'ENABLE_PTO', 'OTHER' as 'ENABLE_PTO');
  return <Text>{JSON.stringify(flags)}</Text>;
});

test('a screen follows the flags that it asks for, by the names that the application was built with', () => {
  const distantConfigStore = new DistantConfigStore({} as never, {} as never);
  updateAppConfig({ flag: { ENABLE_PTO: 'renamed' } });
  render(
    <StoresContext value={{ distantConfigStore } as RootStore}>
      <Flags />
    </StoresContext>,
  );
  expect(screen.getByText('{"isPtoEnabled":false,"isUrlFallbackEnablediOS":false}')).toBeTruthy();

  act(() => distantConfigStore.setDistantToggles([{ name: 'enable-pto', enabled: true }]));
  expect(screen.getByText('{"isPtoEnabled":true,"isUrlFallbackEnablediOS":false}')).toBeTruthy();
});
