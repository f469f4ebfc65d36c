import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { Input, type InputProps } from './Input';

const type = (text: string) => fireEvent.changeText(screen.getByTestId('input-id'), text);
const send = (event: string) => fireEvent(screen.getByTestId('input-id'), event);
const expectText = (text: string) => expect(screen.getByTestId('input-id')).toHaveProp('value', text);
const change = (inputValue: string) => ({ inputName: 'mail', inputValue, inputSelectionStart: null });

describe('Input', () => {
  it('completes a mail address and tells the form', () => {
    const onChange = jest.fn();
    render(<Input type="email" name="mail" onChange={onChange} />);
    send('focus');
    type('marie@g');
    expect(screen.getByText(/mail\.com/, { includeHiddenElements: true })).toBeTruthy();
    send('blur');
    expectText('marie@gmail.com');
    expect(onChange.mock.calls).toEqual([[change('marie@g')], [change('marie@gmail.com')]]);
  });

  it('submits the address that it shows', () => {
    const submitted = jest.fn();
    function Form() {
      const [mail, setMail] = useState('');
      return (
        <Input
          type="email"
          value={mail}
          onChange={({ inputValue }) => setMail(inputValue)}
          onSubmit={() => void submitted(mail)}
        />
      );
    }
    render(<Form />);
    send('focus');
    type('marie@g');
    send('submitEditing');
    send('submitEditing');
    expect(submitted.mock.calls).toEqual([['marie@gmail.com'], ['marie@gmail.com']]);
  });

  it('never completes a password', () => {
    render(<Input type="password" />);
    send('focus');
    type('secret@g');
    send('blur');
    expectText('secret@g');
  });

  it('shows the text of its caller, and reports what is typed', () => {
    const onChange = jest.fn();
    render(<Input name="mail" value="a" onChange={onChange} />);
    type('ab');
    expectText('a');
    expect(onChange).toHaveBeenCalledWith(change('ab'));
  });

  it.each<[InputProps, string]>([
    [{ placeholder: 'Nom', defaultValue: 'Martin' }, 'Martin'],
    [{ placeholder: 'Prénom', defaultValue: 'Dupont' }, 'Dupont'],
    [{ placeholder: 'Nom', defaultValue: 'Dupont' }, 'typed'],
  ])('drawn again with %j, it holds "%s"', (next, text) => {
    render(<Input placeholder="Nom" defaultValue="Dupont" />);
    type('typed');
    screen.rerender(<Input {...next} />);
    expectText(text);
  });

  it('lets the placeholder take the place of the label', () => {
    render(<Input placeholder="Nom" label="Votre nom" required />);
    expect(screen.getByText(/Votre nom/)).toBeTruthy();
    type('Dupont');
    expect(screen.queryByText(/Votre nom/)).toBeNull();
    expect(screen.getByText('Nom', { includeHiddenElements: true })).toBeTruthy();
  });

  it('empties a search: first for the form, then for who listens to the cross', () => {
    const calls: unknown[] = [];
    const record = (report: { inputValue: string }) => calls.push(report.inputValue);
    render(<Input type="search" onChange={record} onIconClick={(press) => calls.push(press)} />);
    expect(screen.queryByTestId('search-id')).toBeNull();
    type('facture');
    fireEvent.press(screen.getByLabelText('Effacer'));
    expect(calls).toEqual(['facture', '', { inputName: '', inputValue: '' }]);
    expectText('');
  });

  it('hides a password until the eye is pressed', () => {
    render(<Input type="password" />);
    expect(screen.getByTestId('input-id')).toHaveProp('secureTextEntry', true);
    fireEvent.press(screen.getByLabelText('Afficher le mot de passe'));
    expect(screen.getByTestId('input-id')).toHaveProp('secureTextEntry', false);
    fireEvent.press(screen.getByLabelText('Masquer le mot de passe'));
    expect(screen.getByTestId('input-id')).toHaveProp('secureTextEntry', true);
  });

  it.each<[InputProps, string]>([
    [{}, '#BBC6CD'],
    [{ status: 'default' }, '#25465f'],
    [{ status: 'warning' }, '#F6BB33'],
    [{ status: 'danger' }, '#D42D02'],
  ])('with %j its frame is %s', (props, borderColor) => {
    render(<Input {...props} />);
    expect(screen.getByTestId('input-wrapper-id')).toHaveStyle({ borderColor });
  });

  it('says which rules a password still misses', () => {
    render(<Input type="password" securityGauge validationRules={{ number: true, lowercase: true }} />);
    type('secret');
    expect(screen.getByTestId('gauge-bar')).toHaveStyle({ width: '50%' });
    expect(screen.getAllByLabelText('Respecté')).toHaveLength(1);
    expect(screen.getAllByLabelText('Manquant')).toHaveLength(1);
  });
});
