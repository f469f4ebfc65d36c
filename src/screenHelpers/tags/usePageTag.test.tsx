import { act } from '@testing-library/react-native';
import { observable, runInAction } from 'mobx';
import { observer } from 'mobx-react-lite';

import { showScreen } from '@/testing/showScreen';

import { usePageTag } from './usePageTag';

const mockSend = jest.fn();
jest.mock('./useTags', () => ({ useTags: () => ({ sendTags: mockSend }) }));
jest.useFakeTimers();

test.each([
  ['focus', 3],
  ['mount', 1],
] as const)('on %s the tag waits for its fields, and is sent %d times over two returns', (when, times) => {
  mockSend.mockClear();
  const isKnown = observable.box(false);
  const visit = showScreen(
    observer(function Tagged() {
      usePageTag(isKnown.get() ? { page: 'Liste' } : undefined, when);
      return null;
    }),
  );
  expect(mockSend).not.toHaveBeenCalled();
  act(() => runInAction(() => isKnown.set(true)));
  visit.leave();
  visit.comeBack();
  visit.openWebPage();
  visit.closeWebPage();
  expect(mockSend.mock.calls).toEqual(Array(times).fill(['page_view', { page: 'Liste' }]));
});
