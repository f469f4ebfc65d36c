import { render, screen } from '@testing-library/react-native';

import { Step, Stepper } from './Stepper';

describe('Stepper', () => {
  it.each([
    ['names the current step', [false, true, false], 'Lignes', '2/3'],
    ['starts at the first step', [false, false, false], 'Association', '1/3'],
    ['takes the last of several current steps', [true, false, true], 'Durée', '3/3'],
  ])('%s', (_case, current, name, count) => {
    render(
      <Stepper>
        {['Association', 'Lignes', 'Durée'].map((label, index) => (
          <Step key={label} label={label} current={current[index]} />
        ))}
      </Stepper>,
    );
    expect(screen.getByText(name)).toBeTruthy();
    expect(screen.getByText(count)).toBeTruthy();
  });
});
