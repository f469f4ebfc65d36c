import type { ReactNode } from 'react';

export interface SelectOptionProps {
  label?: string;
  /** The text of an option without a label. */
  children?: ReactNode;
  value: string | number;
  /** It is the chosen one, where the select names none. */
  selected?: boolean;
  /** Called when it is chosen, before the select's `onChange`. */
  onClick?: () => void;
}

/** An entry of a `Select`, which reads these properties and draws it. */
export function SelectOption(_props: SelectOptionProps) {
  return null;
}

SelectOption.displayName = 'SelectOption';
