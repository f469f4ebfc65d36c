import { observer } from 'mobx-react-lite';
import { useState } from 'react';

import { AlertState, IconName, Text } from '@/design/editions/orderTracking';

import { useToasts } from '../hooks/useToasts';
import { useStore } from '../stores';
import { textsAt } from '../wording.fr';
import type { OrderOffer } from './contexts';
import { Action, Block, Message, Notice, Sheet } from './pieces';

const text = textsAt('components.activation');

export const LineActivation = observer(function LineActivation({ order, offer }: OrderOffer) {
  const ordersStore = useStore('ordersStore');
  const { showSuccess } = useToasts();
  const [step, setStep] = useState<'offered' | 'asking' | 'done'>('offered');
  if (!offer.hasLineToActivate || step === 'done') return null;

  function ask(): void {
    order.activation.dismiss();
    setStep('asking');
  }

  async function activate(): Promise<void> {
    const { error, ignored } = await order.activateLine(offer);
    if (ignored) return;
    if (!error) {
      setStep('done');
      showSuccess(text('done'));
    }
    // Also after a failure: it may be the response alone that was lost.
    await ordersStore.refreshOrder(order);
  }

  return (
    <Block title={text('title')}>
      <Text>{text('text', { offer: offer.title })}</Text>
      <Action onClick={ask}>{text('open')}</Action>
      <Sheet
        active={step === 'asking'}
        title={text('question')}
        onClose={() => !order.activation.isBusy && setStep('offered')}
      >
        <Message iconName={IconName.SIM_CARD} title={text('question')} text={text('explanation')}>
          {order.activation.hasFailed && <Notice alert={AlertState.ERROR} title={text('error')} />}
          <Action isBusy={order.activation.isBusy} onClick={activate}>
            {text('confirm')}
          </Action>
        </Message>
      </Sheet>
    </Block>
  );
});
