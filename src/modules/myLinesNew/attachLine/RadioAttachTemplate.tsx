import { RadioTile } from '@/design/app';
import type { IconName } from '@/design/app';

import type { lpChoice } from './lpChoice';

interface RadioAttachTemplateProps {
  description: string;
  icon: IconName;
  lpChoice: lpChoice;
  selectedRadio: lpChoice | '';
  setSelectedRadio: (choice: lpChoice) => void;
}

/** One way to one more line. */
export const RadioAttachTemplate = ({ lpChoice: choice, ...props }: RadioAttachTemplateProps) => (
  <RadioTile
    horizontal
    id={`attachLineRadio${choice}`}
    value={choice}
    icon={props.icon}
    description={props.description}
    checked={props.selectedRadio === choice}
    onChange={() => props.setSelectedRadio(choice)}
  />
);
