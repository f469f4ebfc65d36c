import { IconName, RadioTile } from '@/design/app';

interface RadioComponentProps {
  /** The line's contract. */
  value: string;
  /** The contract that is chosen. */
  radio: string;
  setRadio: (contractId: string) => void;
  /** Its number, or what stands for it. */
  name: string;
  offer: string;
}

export const RadioComponent = ({ value, radio, setRadio, name, offer }: RadioComponentProps) => (
  <RadioTile
    horizontal
    icon={IconName.MOBILE}
    label={name}
    description={offer}
    name="lineSelector"
    value={value}
    checked={value === radio}
    onChange={() => setRadio(value)}
  />
);
