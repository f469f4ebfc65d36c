export interface SelectOptionProps {
  label: string;
  value: string | number;
  /** Called when it is chosen, before the select's `onChange`. */
  onClick?: () => void;
}

/** An entry of a `Select`, which reads these properties and draws it. */
export function SelectOption(_props: SelectOptionProps) {
  return null;
}

SelectOption.displayName = 'SelectOption';
