/*
 * Lists the impacts of an option in a bottom sheet and asks whether to go ahead. The sheet keeps
 * its own visibility, and the caller hears only of the button that was pressed.
 */
import { useState } from 'react';

import { Button, Icon, IconName, Modal, Text, Title } from '@/design/editions/offerChange';

import { t } from '../../wording.fr';
import { SheetBody, Strong } from '../layout';

const texts = 'components.Options.OptionImpactModal';

interface OptionImpactModalProps {
  isActive: boolean;
  /**
   * Each text is also its key, so the list must hold no duplicates.
   */
  impacts: string[];
  onConfirm: () => void;
  onDelete: () => void;
}

/** For a caller that has an option's impacts as plain texts. Either button closes it. */
export function OptionImpactModal({ isActive, impacts, onConfirm, onDelete }: OptionImpactModalProps) {
  // The prop gives only the starting value; after mounting, the state alone decides.
  const [isShown, setShown] = useState(isActive);
  // Builds a handler that runs the action, then hides the sheet. The close icon passes no action,
  // so it closes without calling either callback.
  const closeAfter = (action?: () => void) => () => {
    action?.();
    setShown(false);
  };
  return (
    <Modal active={isShown} bottom closeIcon title={t(`${texts}.title`)} onClose={closeAfter()}>
      <SheetBody>
        <Icon name={IconName.INFOS_CIRCLE} size="large" align="ALIGNED_CENTER" />
        <Title typo="has-text-centered">{t(`${texts}.title`)}</Title>
        <Text>{t(`${texts}.text`)}</Text>
        {impacts.map((impact) => (
          <Strong key={impact}>{`• ${impact}`}</Strong>
        ))}
        <Button onClick={closeAfter(onConfirm)}>{t(`${texts}.ctas.choose`)}</Button>
        <Button variant="SECONDARY" onClick={closeAfter(onDelete)}>
          {t(`${texts}.ctas.delete`)}
        </Button>
      </SheetBody>
    </Modal>
  );
}
