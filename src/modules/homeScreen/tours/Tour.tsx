import { useState } from 'react';

import { Button, Image, Modal, ModalBody, ModalFooter, Spacer, SpacerSize } from '@/design/app';
import { useLocalizedValue } from '@/screenHelpers/config/useLocalizedValue';

import type { Slide } from './slides';
import { t } from './wording.fr';

export interface ProductTourProps {
  openModal: boolean;
  onClose: () => void;
}

interface TourProps extends ProductTourProps {
  slides: Slide[];
  /** The key under which the slides' texts stand. */
  texts: string;
  /** Whom the titles speak to. */
  name?: string;
  /** The button of the last slide was pressed. */
  onEnd: () => void;
}

/** A sheet that shows its slides one after the other. */
export function Tour({ openModal, onClose, slides, texts, name = '', onEnd }: TourProps) {
  const { localizedValue } = useLocalizedValue();
  const [index, setIndex] = useState(0);
  const slide = slides[index];
  if (!slide) return null;
  const key = `${texts}.${slide.keyPrefix}`;
  return (
    <Modal active={openModal} title={t(`${key}.title`, { name })} onClose={onClose}>
      <ModalBody>
        {localizedValue(`${key}.description`)}
        <Spacer size={SpacerSize.THREE} />
        <Image src={slide.image} width="100%" height={300} />
      </ModalBody>
      <ModalFooter>
        <Button variant="PRIMARY" onClick={index < slides.length - 1 ? () => setIndex(index + 1) : onEnd}>
          {t(`${key}.button`)}
        </Button>
      </ModalFooter>
    </Modal>
  );
}
