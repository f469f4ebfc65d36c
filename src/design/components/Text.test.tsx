import { fireEvent, render, screen } from '@testing-library/react-native';

import { Text, type TextProps } from './Text';

describe('Text', () => {
  it.each<[TextProps, object]>([
    [{}, { fontSize: 14, lineHeight: 21, color: '#25465f', textAlign: 'left', alignSelf: 'flex-start' }],
    [{ level: 'FOUR' }, { fontSize: 10, lineHeight: 15 }],
    [
      { typo: ['has-text-left', 'has-text-weight-semibold'] },
      { textAlign: 'left', fontFamily: 'valmorin_read_semibold' },
    ],
    [{ typo: ['has-text-right', 'has-text-centered'] }, { textAlign: 'center', alignSelf: 'center' }],
    [{ typo: 'has-text-justified' }, { textAlign: 'justify', alignSelf: 'flex-start' }],
    [{ inverted: true, typo: 'has-text-centered' }, { color: '#FFFFFF' }],
    [{ inverted: true, typo: 'has-text-error' }, { color: '#D42D02' }],
    [{ skeleton: true, link: true, style: { color: 'red' } }, { color: 'transparent' }],
  ])('%j is drawn with %j', (props, expected) => {
    render(<Text {...props}>Bonjour</Text>);
    expect(screen.getByTestId('Bonjour', { includeHiddenElements: true })).toHaveStyle(expected);
  });

  it('answers presses', () => {
    const onClick = jest.fn();
    render(<Text onClick={onClick}>Suite</Text>);
    fireEvent.press(screen.getByText('Suite'));
    expect(onClick).toHaveBeenCalledTimes(1);
  });

  it.each([
    ['Bonjour', 'Bonjour'],
    [12, '12'],
    [[3, ' Go'], '3 Go'],
    [<Text key="inner">inside</Text>, 'NotSpecified'],
  ])('%# is found by its text, or as NotSpecified', (children, testId) => {
    render(<Text>{children}</Text>);
    expect(screen.getByTestId(testId)).toBeTruthy();
  });
});
