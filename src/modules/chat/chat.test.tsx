import { act } from '@testing-library/react-native';

import { silentClientKey } from '@/core/services/preferences';
import { sharedStorage } from '@/platform/sharedStorage';
import { storage } from '@/platform/storage';
import { phone } from '@/testing/phone';
import { showScreen } from '@/testing/showScreen';

import { forgetChat } from '.';
import { useSilentPushes } from './useSilentPushes';

const play = (name: 'toBackground' | 'toForeground') => act(() => phone[name]());

function Silent() {
  useSilentPushes();
  return null;
}

it('silences the chat’s pushes only while it is in front', async () => {
  jest.useFakeTimers();
  const { leave, comeBack, openWebPage, closeWebPage } = showScreen(Silent);
  const steps: [() => unknown, string][] = [
    [() => {}, 'SFDC'],
    [openWebPage, ''],
    [closeWebPage, 'SFDC'],
    [() => play('toBackground'), ''],
    [() => play('toForeground'), 'SFDC'],
    [leave, ''],
    [() => [play('toBackground'), play('toForeground')], ''],
    [() => [comeBack(), leave()], ''],
  ];
  for (const [step, client] of steps) {
    step();
    await act(() => jest.advanceTimersByTimeAsync(1000));
    await expect(sharedStorage.getString(silentClientKey)).resolves.toBe(client);
  }
});

it('forgets the stored conversation', async () => {
  await storage.setItem('pivoralconversationId', '{}');
  await forgetChat();
  await expect(storage.getItem('pivoralconversationId')).resolves.toBeNull();
});
