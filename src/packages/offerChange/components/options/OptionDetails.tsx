/*
 * Shows an option in a modal with its picture, price, full description and basket button. Opening
 * it starts the fetch of the details, and the description waits behind a switch that handles
 * loading and retry. The other parts come from the option already held, so they show at once.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';

import { LoadSwitch } from '@/components/screen/LoadSwitch';
import { Divider, Modal } from '@/design/editions/offerChange';

import { useScreenTag } from '../../hooks/useScreenTag';
import { t } from '../../wording.fr';
import { Centered, SheetBody, TextSkeleton } from '../layout';
import { OptionButton, OptionPicture, OptionPrice } from './OptionCard';
import type { OptionProps } from './OptionCard';

const texts = 'components.Options.OptionDetails.ctas';

/** The whole description of an option. It is open while it is rendered. */
export const OptionDetails = observer(function OptionDetails({
  onClose,
  ...props
}: OptionProps & { onClose: () => void }) {
  const { option } = props;
  // The page name carries the option's label, so each option is tagged as its own page.
  useScreenTag({ page: `Fiche_option_${option.label}` });
  // The void keeps the effect from returning the fetch's result, which React would take for a
  // cleanup function. It runs again if another option is passed.
  useEffect(() => void option.fetchOptionDetails(), [option]);
  const skeleton = [1, 2, 3, 4, 5].map((key) => <TextSkeleton key={key} length={60} />);

  return (
    <Modal active closeIcon swipable={false} title={option.label} onClose={onClose}>
      <SheetBody>
        <OptionPicture option={option} />
        <OptionPrice option={option} />
        <Divider />
        <LoadSwitch
          entry={option.consultProductByGencodeResponse}
          onRetry={() => option.fetchOptionDetails()}
          skeleton={skeleton}
        >
          <Centered level="ONE">{option.fullDescription}</Centered>
        </LoadSwitch>
        <OptionButton {...props} add={t(`${texts}.add`)} remove={t(`${texts}.delete`)} />
      </SheetBody>
    </Modal>
  );
});
