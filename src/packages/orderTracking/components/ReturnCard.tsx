import { observer } from 'mobx-react-lite';

import { ErrorNotification } from '@/components/errors/ErrorNotification';
import { sendingButton } from '@/components/sendings/sendingButton';
import { IconName, Link, Tag, TagList, TagVariant } from '@/design/editions/orderTracking';

import { ReturnReasonType } from '../enums';
import { journeys, useFichesAV, useOfferReturn } from '../hooks/useOfferReturn';
import { useDemandeLogistique } from '../hooks/useRead';
import { isBasketViewModel } from '../models/viewModels';
import type { BasketViewModel, NoteViewModel } from '../models/viewModels';
import { usePlatform } from '../platform';
import { textsAt } from '../wording.fr';
import { useOrderOfferContext } from './contexts';
import { Action, Block, Fact, Heading, Hint, Stack } from './pieces';

const text = textsAt('screens.returns');

const ParcelLink = observer(function ParcelLink({ id }: { id: string }) {
  const { openUrl } = usePlatform();
  const request = useFichesAV().idsUrlTrackingPackage.find((entry) => entry.id === id);
  const { entry, retry } = useDemandeLogistique(request?.idUrlTrackingPackage);
  const { value: url } = entry;
  const title = text('follow');
  if (url) return <Link onClick={() => openUrl(url, { title })}>{title}</Link>;
  return entry.hasFailed && <ErrorNotification title={text('follow-error')} onRetry={retry} />;
});

const BasketButtons = observer(function BasketButtons({ basket }: { basket: BasketViewModel }) {
  const { cancelBasket, validateBasket, takeBackBasket } = useOfferReturn();
  const { exchange } = useOrderOfferContext().offer;
  const { isBusy, isChecking } = basket.returnsBasketStore.sending;
  // Whatever else the basket offers: nobody withdraws from a contract who asked for a new SIM card.
  const mode = basket.reason === ReturnReasonType.RETRACTATION ? 'retract' : 'reship';
  // Until another choice was read, the basket still holds the one before.
  const isOld = mode === 'retract' && (exchange.isBusy || exchange.isChecking);
  const sending = { isBusy, isChecking: isChecking || isOld };
  const isWaiting = isBusy || sending.isChecking;
  return (
    <>
      {basket.hasValidateCTA && (
        <Action {...sendingButton(sending, text('validate'))} onClick={validateBasket(basket, mode)} />
      )}
      {basket.hasModifyCTA && !!journeys[basket.reason] && (
        <Action outlined disabled={isWaiting} onClick={takeBackBasket(basket)}>
          {text('modify')}
        </Action>
      )}
      {basket.hasCancelCTA && (
        <Action outlined disabled={isWaiting} onClick={cancelBasket(basket)}>
          {text('cancel')}
        </Action>
      )}
    </>
  );
});

/** A basket or a note. With `onOpen` it is the short form, which leads to the whole. */
export function ReturnCard({ model, onOpen }: { model: NoteViewModel; onOpen?: () => void }) {
  const address = model.elements[0]?.cdc?.address;
  return (
    <Block>
      <Stack dense>
        {!!model.status && (
          <TagList>
            <Tag small variant={TagVariant.INFO}>
              {model.status}
            </Tag>
          </TagList>
        )}
        <Heading>{model.titleBody || text('untitled')}</Heading>
        <Hint>{model.titleHeader}</Hint>
      </Stack>
      {model.elements.map(({ id, name, actTypeLabel, description }) => (
        <Fact
          key={id}
          iconName={IconName.PARCEL}
          title={name}
          content={onOpen ? actTypeLabel : `${actTypeLabel}\n${text('reason', { reason: description })}`}
        />
      ))}
      {!onOpen && !!address && <Fact iconName={IconName.HOME} title={text('address')} content={address} />}
      <ParcelLink id={model.id} />
      {onOpen && <Link onClick={onOpen}>{text('open')}</Link>}
      {isBasketViewModel(model) && <BasketButtons basket={model} />}
    </Block>
  );
}
