import { act, render, screen } from '@testing-library/react-native';
import { observer } from 'mobx-react-lite';
import { Dimensions, Text, View } from 'react-native';

import { InViewProvider, useInView } from './InViewProvider';

const { width, height } = Dimensions.get('window');

let check = () => {};
const Banner = observer(function Banner() {
  const { getRef, checkAllInView, isInView } = useInView();
  check = checkAllInView;
  return (
    <>
      <View ref={getRef('banner')} />
      <Text>{isInView('banner') ? 'seen' : 'unseen'}</Text>
    </>
  );
});

test.each<[string, [x: number, y: number, width: number, height: number], string]>([
  ['below the screen', [0, height, width, 100], 'unseen'],
  ['that shows a little', [0, height - 49, width, 100], 'unseen'],
  ['that half shows', [0, height - 50, width, 100], 'seen'],
  ['that left by the top', [0, -51, width, 100], 'unseen'],
  ['beside the screen', [width, 0, width, 100], 'unseen'],
  ['higher than the screen', [0, -height, width, height * 3], 'seen'],
  ['without any size', [0, 0, 0, 0], 'unseen'],
])('a view %s', (_, place, expected) => {
  const measure = jest.spyOn(View.prototype, 'measureInWindow').mockImplementation((tell) => tell(...place));
  render(<Banner />, { wrapper: InViewProvider });
  act(() => check());
  expect(screen.getByText(expected)).toBeTruthy();
  measure.mockRestore();
});
