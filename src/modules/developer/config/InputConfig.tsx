import { useState } from 'react';

import { Alert, Button, InputType } from '@/design/app';

import { Field, Name } from '../components/pieces';
import { failureText } from '../texts';
import { isSecret, readValue, valueText } from './configValues';

interface InputConfigProps {
  itemKey: string;
  value: unknown;
  onUpdate: (value: unknown) => void;
}

/** Edits one value of the configuration as a text. */
export function InputConfig({ itemKey, value, onUpdate }: InputConfigProps) {
  const [text, setText] = useState(() => valueText(value));
  const [error, setError] = useState('');

  function type(typed: string) {
    setText(typed);
    setError('');
  }

  function update() {
    try {
      const next = readValue(text, value);
      onUpdate(next);
      setText(valueText(next));
    } catch (failure) {
      setError(failureText(failure));
    }
  }

  return (
    <>
      <Name>{itemKey}</Name>
      {error !== '' && <Alert status="INFO" title={error} />}
      <Field
        accessibilityLabel={itemKey}
        type={isSecret(itemKey) ? InputType.PASSWORD : InputType.TEXT}
        value={text}
        onType={type}
      />
      <Button variant="SECONDARY" onClick={update}>
        Update
      </Button>
    </>
  );
}
