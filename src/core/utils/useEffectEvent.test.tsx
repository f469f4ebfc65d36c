import { render } from '@testing-library/react-native';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';

import { useEffectEvent } from './useEffectEvent';

test('an observing component is told of its latest properties', () => {
  const told: number[] = [];
  const Screen = observer(function Screen({ count }: { count: number }) {
    const tell = useEffectEvent(() => told.push(count));
    useEffect(() => void tell(), [count]);
    return null;
  });
  const { rerender } = render(<Screen count={1} />);
  rerender(<Screen count={2} />);
  expect(told).toEqual([1, 2]);
});
