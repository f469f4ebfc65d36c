import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import type { TextInput } from 'react-native';

import { Textarea } from './Textarea';

const hidden = { includeHiddenElements: true };
const type = (text: string) => fireEvent.changeText(screen.getByLabelText('Commentaire'), text);
const expectText = (text: string) => expect(screen.getByLabelText('Commentaire')).toHaveProp('value', text);

describe('Textarea', () => {
  it('counts what is typed, and reports it', () => {
    const onChange = jest.fn();
    render(<Textarea label="Commentaire" name="comment" maxLength={200} onChange={onChange} />);
    expect(screen.getByText('0 / 200')).toBeTruthy();
    type('abc');
    expect(screen.getByText('3 / 200')).toBeTruthy();
    expect(onChange).toHaveBeenCalledWith({ textareaName: 'comment', textareaValue: 'abc' });
  });

  it('follows a later value, and can be emptied from outside', () => {
    const ref = createRef<TextInput>();
    render(<Textarea ref={ref} label="Commentaire" value="un" />);
    screen.rerender(<Textarea ref={ref} label="Commentaire" value="deux" />);
    expectText('deux');
    act(() => ref.current?.clear());
    expectText('');
  });

  it('shows its label inside while there is text, or always above', () => {
    render(<Textarea label="Commentaire" />);
    expect(screen.queryByText('Commentaire', hidden)).toBeNull();
    type('abc');
    expect(screen.getByText('Commentaire', hidden)).toBeTruthy();
    screen.rerender(<Textarea label="Commentaire" dynamicPlaceholder={false} sample="Un exemple" />);
    expect(screen.getByText('Un exemple')).toBeTruthy();
  });
});
