import { IconName, RadioTile } from '@/design/app';

interface RadioComponentProps {
  /** The line's contract. */
  value: string;
  /** The contract that is chosen. */
  radio: string;
  setRadio: (contractId: string) => void;
  phoneNumber: string;
  offer: string;
}

export const RadioComponent = ({ value, radio, setRadio, phoneNumber, offer }: RadioComponentProps) => (
  <RadioTile
    horizontal
    icon={IconName.MOBILE}
    label={phoneNumber}
    description={offer}
    name="lineSelector"
    value={value}
    checked={value === radio}
    onChange={() => setRadio(value)}
  />
);
