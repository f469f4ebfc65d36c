import { useId } from 'react';

interface RadioChange {
  radioId: string;
  radioValue: string;
  radioName: string;
  radioChecked: true;
}

export interface ChoiceProps {
  /** It, `name` and `value` are given back in every report; an absent one is made up. */
  id?: string;
  name?: string;
  value?: string;
  onChange?: (change: RadioChange) => void;
  /** Looks as usual, and ignores presses. */
  readonly?: boolean;
}

/** What a press on a radio does: the screen holds the choice, and hears of it even if it is checked already. */
export function useChoice({ id, name = '', value = '', onChange, readonly }: ChoiceProps) {
  const ownId = useId();
  return () => {
    if (readonly) return;
    onChange?.({ radioId: id ?? ownId, radioValue: value, radioName: name, radioChecked: true });
  };
}
