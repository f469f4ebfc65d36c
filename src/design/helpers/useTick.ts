import { useId } from 'react';

import { useFollowed } from './useFollowed';

export interface CheckboxChange {
  checkboxId: string;
  checkboxValue: '';
  checkboxName: string;
  /** The state after the press. */
  checkboxChecked: boolean;
}

export interface TickProps {
  /** A later change of it replaces what presses have set. */
  checked?: boolean;
  /** It and `name` are given back in every report; an absent one is made up. */
  id?: string;
  name?: string;
  onChange?: (change: CheckboxChange) => void;
  /** Looks as usual, and ignores presses. */
  readonly?: boolean;
}

/** The state of a check box, and what a press on it does. */
export function useTick({ checked = false, id, name = '', onChange, readonly }: TickProps) {
  const ownId = useId();
  const [ticked, setTicked] = useFollowed(checked);
  function press() {
    if (readonly) return;
    setTicked(!ticked);
    onChange?.({
      checkboxId: id ?? ownId,
      checkboxValue: '',
      checkboxName: name,
      checkboxChecked: !ticked,
    });
  }
  return [ticked, press] as const;
}
