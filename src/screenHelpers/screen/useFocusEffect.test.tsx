import { act } from '@testing-library/react-native';

import { showScreen } from '@/testing/showScreen';
import { phone } from '@/testing/phone';

import { useAppState } from '../session/useAppState';
import { useFocusEffect } from './useFocusEffect';

jest.useFakeTimers();

test('a screen hears of its focus, of nothing under the web view, and of its focus again after it', () => {
  const heard: (boolean | string)[] = [];
  const heardSince = () => heard.splice(0);
  const { leave, comeBack, openWebPage, closeWebPage } = showScreen(() => {
    useFocusEffect((isFocused) => {
      heard.push(isFocused);
      return () => void heard.push('end');
    }, []);
    return null;
  });
  expect(heardSince()).toEqual([true]);
  leave();
  expect(heardSince()).toEqual(['end', false]);
  comeBack();
  expect(heardSince()).toEqual(['end', true]);
  openWebPage();
  expect(heardSince()).toEqual(['end']);
  closeWebPage();
  expect(heardSince()).toEqual([true]);
  openWebPage();
  leave();
  comeBack();
  leave();
  closeWebPage();
  expect(heardSince()).toEqual(['end', false]);
});

test.each([
  ['always', false, ['background', 'back', 'background']],
  ['while it has the focus', true, ['background', 'back']],
])('a screen follows the application %s', (_, onlyWhileFocused, expected) => {
  const heard: string[] = [];
  const { leave, openWebPage, closeWebPage } = showScreen(() => {
    useAppState((isForeground) => heard.push(isForeground ? 'back' : 'background'), onlyWhileFocused);
    return null;
  });
  openWebPage();
  closeWebPage();
  act(phone.toBackground);
  act(phone.toForeground);
  leave();
  act(phone.toBackground);
  expect(heard).toEqual(expected);
  act(phone.toForeground);
});
