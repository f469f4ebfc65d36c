/*
 * Activates an offer's line in two steps: a button opens a sheet that explains the operation, and
 * a second button there sends it. Both buttons and the notice read the same activation on the
 * offer, so they reflect one attempt together.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';

import { sendingButton } from '@/components/sendings/sendingButton';
import { SendingNotice } from '@/components/sendings/SendingNotice';
import { IconName, Text } from '@/design/editions/orderTracking';

import { useFollowing } from '../hooks/useFollowing';
import { useToasts } from '../hooks/useToasts';
import { textsAt } from '../wording.fr';
import type { OrderOffer } from './contexts';
import { Action, Block, Message, Sheet } from './pieces';

const text = textsAt('components.activation');

export const LineActivation = observer(function LineActivation({ order, offer }: OrderOffer) {
  const { showSuccess } = useToasts();
  const follow = useFollowing(order);
  const [isAsking, setAsking] = useState(false);
  const { activation } = offer;
  // The hooks stand above this return so that they run whether or not there is a line to activate.
  if (!offer.hasLineToActivate) return null;

  function ask(): void {
    // Dismissed before the sheet opens, so that it doesn't start on the notice of an earlier
    // attempt.
    activation.dismiss();
    setAsking(true);
  }

  async function activate(): Promise<void> {
    const { outcome } = await offer.activateLine(follow('activation'));
    // Any other outcome leaves the sheet open, with the notice and the button for another try.
    if (outcome !== 'accepted') return;
    setAsking(false);
    showSuccess(text('done'));
  }

  return (
    <Block title={text('title')}>
      <Text>{text('text', { offer: offer.title })}</Text>
      <Action {...sendingButton(activation, text('open'))} onClick={ask} />
      <Sheet
        active={isAsking}
        title={text('question')}
        onClose={() => !activation.isBusy && setAsking(false)}
      >
        <Message iconName={IconName.SIM_CARD} title={text('question')} text={text('explanation')}>
          <SendingNotice sending={activation} refused={{ title: text('error') }} />
          <Action {...sendingButton(activation, text('confirm'))} onClick={activate} />
        </Message>
      </Sheet>
    </Block>
  );
});
