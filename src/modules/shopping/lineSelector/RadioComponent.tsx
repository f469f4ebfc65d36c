import { memo } from 'react';

import { IconName, RadioTile } from '@/design/app';

interface RadioComponentProps {
  /** The line's contract. */
  value: string;
  isChosen: boolean;
  setRadio: (contractId: string) => void;
  /** Its number, or what stands for it. */
  name: string;
  offer: string;
}

/** Drawn again only when it changes itself: its list does with each response about any of the lines. */
export const RadioComponent = memo(function RadioComponent(props: RadioComponentProps) {
  const { value, isChosen, setRadio, name, offer } = props;
  return (
    <RadioTile
      horizontal
      icon={IconName.MOBILE}
      label={name}
      description={offer}
      name="lineSelector"
      value={value}
      checked={isChosen}
      onChange={() => setRadio(value)}
    />
  );
});
