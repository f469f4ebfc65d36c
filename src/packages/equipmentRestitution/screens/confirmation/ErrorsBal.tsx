/*
 * Tells that the collection from the letterbox failed and what the other ways cost. The modes are
 * fetched on mount, and as an observer the component fills in its cost lines once the store has
 * them; `CostsFailure` stands in if they cannot be read. From here one can go back to the choice
 * of modes or, if a label exists, download it.
 */
import { observer } from 'mobx-react-lite';

import { Button, ButtonList, SpacerSize, Text, Title } from '@/design/editions/restitution';
import { useTags } from '@/packages/kit';

import { Stack } from '../../components/layout';
import { CostsFailure } from '../../components/notifications';
import { PageLink } from '../../components/PageLink';
import { useModes } from '../../components/useModes';
import { showModes } from '../../steps';
import { useStores } from '../../stores';
import { pageTag } from '../../tags';
import { t } from '../../wording.fr';
import { LabelDownload } from './downloads';

const texts = 'components.Errors.bal';

/** The carrier could not collect the parcel. */
export const ErrorsBal = observer(function ErrorsBal() {
  const stores = useStores();
  const { numberDeliveryModes, deliveryModesCost } = stores.deliveryModesStore;
  const { bal, relay, shop } = deliveryModesCost;
  // The failed mode is not an alternative, so it is taken off the count if it exists: 3 modes
  // including `bal` leave 2. At 0 the whole block of alternatives is left out.
  const otherModes = numberDeliveryModes - Number(bal.exist);
  useTags(pageTag('Erreur_avec_mode_enlevement_en_boite_aux_lettres', 'Erreur'));
  // No callback is needed, as nothing here waits for the fetch; the store's change redraws the
  // costs.
  useModes();

  return (
    <Stack>
      <Title level="THREE">{t(`${texts}.title`)}</Title>
      <Text level="TWO">
        {t(`${texts}.desc1`)}
        <PageLink inline level="TWO" page="LAPOSTE">
          {t('screens.ConfirmationScreen.Components.LineInfo.relayPoint')}
        </PageLink>
      </Text>
      <CostsFailure />
      {bal.billing === 'PAYANT' && <Text level="TWO">{t(`${texts}.desc2`, { costBal: bal.mode })}</Text>}
      {otherModes > 0 && (
        <Stack gap={SpacerSize.SMALLER}>
          <Text level="TWO">{t(`${texts}.desc3`, { length: String(otherModes) })}</Text>
          {relay.exist && <Text level="TWO">{t(`${texts}.desc4`, { costRelay: relay.mode })}</Text>}
          {shop.exist && <Text level="TWO">{t(`${texts}.desc5`, { costShop: shop.mode })}</Text>}
        </Stack>
      )}
      <ButtonList>
        <Button variant="PRIMARY" onClick={() => showModes(stores)}>
          {t(`${texts}.cta`)}
        </Button>
        {!!stores.returnLabelStore.idReturnLabel && <LabelDownload />}
      </ButtonList>
    </Stack>
  );
});
