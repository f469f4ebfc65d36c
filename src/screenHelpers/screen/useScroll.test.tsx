import { act, fireEvent, screen } from '@testing-library/react-native';
import { useEffect, useState } from 'react';
import { ScrollView, View } from 'react-native';

import { createMyLinesStore } from '@/modules/myLines/store/createMyLinesStore';
import { showScreen } from '@/testing/showScreen';
import { viewingLine } from '@/testing/viewLine';

import { useScrollToElement } from './useScrollToElement';
import { useScrollTop } from './useScrollTop';

jest.useFakeTimers();

const scrollTo = jest.spyOn(ScrollView.prototype, 'scrollTo');
const scrolled = () => scrollTo.mock.calls.splice(0).map(([to]) => to);
const top = { y: 0, animated: false };

test('a screen is at its top when it is opened, come back to, and shows something else', () => {
  let showLine = (_: string) => {};
  const myLinesStore = createMyLinesStore(viewingLine());
  const { leave, comeBack } = showScreen(
    () => {
      const [line, setLine] = useState('a');
      showLine = setLine;
      return <ScrollView ref={useScrollTop([line])} />;
    },
    { myLinesStore },
  );
  expect(scrolled()).toContainEqual(top);
  leave();
  expect(scrolled()).toEqual([]);
  comeBack();
  expect(scrolled()).toEqual([top]);
  act(() => showLine('b'));
  expect(scrolled()).toEqual([top]);

  act(() => myLinesStore.setScrollToTop(true));
  expect(scrolled()).toEqual([{ y: 0, animated: true }]);
  expect(myLinesStore.scrollToTop).toBe(false);
});

test('a screen brings its element into view once it knows where that stands, and stays there', () => {
  const onScrolled = jest.fn();
  showScreen(() => {
    const [shouldScroll, setShouldScroll] = useState(true);
    onScrolled.mockImplementation(() => setShouldScroll(false));
    const { scrollViewRef, onChildLayout } = useScrollToElement(shouldScroll, onScrolled);
    return (
      <ScrollView ref={scrollViewRef}>
        <View testID="element" onLayout={onChildLayout} />
      </ScrollView>
    );
  });
  act(() => jest.advanceTimersByTime(1000));
  expect(scrolled()).toEqual([]);
  fireEvent(screen.getByTestId('element'), 'layout', { nativeEvent: { layout: { y: 500 } } });
  act(() => jest.advanceTimersByTime(299));
  expect(onScrolled).not.toHaveBeenCalled();
  act(() => jest.advanceTimersByTime(100));
  expect(scrolled()).toEqual([{ y: 580, animated: true }]);
  expect(onScrolled).toHaveBeenCalledTimes(1);
});

test('a screen waits for what still loads above its element', () => {
  let top = 500;
  const element = {
    measure: (take: (x: number, y: number) => void) => take(0, (top += top < 900 ? 200 : 0)),
  };
  showScreen(() => {
    const { scrollViewRef, elementChildRef, onChildLayout } = useScrollToElement(true);
    useEffect(() => {
      elementChildRef.current = element as View;
    }, [elementChildRef]);
    return (
      <ScrollView ref={scrollViewRef}>
        <View testID="element" onLayout={onChildLayout} />
      </ScrollView>
    );
  });
  fireEvent(screen.getByTestId('element'), 'layout', { nativeEvent: { layout: { y: 500 } } });
  act(() => jest.advanceTimersByTime(399));
  expect(scrolled()).toEqual([]);
  act(() => jest.advanceTimersByTime(600));
  expect(scrolled()).toEqual([{ y: 980, animated: true }]);
});
