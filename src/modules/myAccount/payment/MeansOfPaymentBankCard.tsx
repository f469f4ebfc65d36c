/*
 * Asks for a link to the payment partner and, once it has come, moves to the web view screen with
 * that link and its fields as a posted form. The link sits in a `Fetched` held by the component,
 * which also drives the button's loading state and the warning after a failure.
 */
import { useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';

import { Fetched } from '@/core/gateway/Fetched';
import { useStores } from '@/core/stores';
import { postedForm } from '@/core/webview/postedForm';
import { Alert, Button, IconName } from '@/design/app';
import { navigate } from '@/navigation/navigate';
import { t as connectionText } from '@/screenHelpers/connectionErrors/wording.fr';
import { useClickTag } from '@/screenHelpers/tags/useClickTag';

import { Group } from '../components/Card';
import { askWalletLink } from '../requests';
import type { WalletLink } from '../types';
import { useFetch } from '../useVisit';
import { t } from '../wording.fr';

const text = (name: string) => t(`modules.myAccount.meansOfPayment.${name}`);

/** Opens the payment partner's page of the customer's cards. Each opening needs a form of its own. */
export const MeansOfPaymentBankCard = observer(function MeansOfPaymentBankCard() {
  const { kaleon } = useStores();
  const navigation = useNavigation();
  const tagClick = useClickTag();
  // The initialiser makes one holder for the component's whole life. Made anew on each render, it
  // would lose the request under way and its outcome.
  const [link] = useState(() => new Fetched<WalletLink>(kaleon, 'initCbWallet'));
  const fetchLink = useFetch((client, id) => link.reload(() => askWalletLink(client, id)));

  async function initCbWallet() {
    // A press during the request stops before the tag, so one request counts as one click.
    if (link.isLoading) return;
    tagClick({ categorieclic: 'Mes_cartes_bancaires', nomclic: 'Mettre_a_jour_mes_cartes_bancaires' });
    await fetchLink();
    // No link gives an empty object here, so `urlPage` is undefined and the function ends on this
    // screen, where the warning can be seen.
    const { urlPage, parametres } = link.value ?? {};
    if (!urlPage) return;
    // Cleared before the move, because the form has been used up: coming back and pressing again
    // must not find the old link.
    link.reset();
    // The customer may have left during the wait, and opening the form then would pull them away
    // from where they went.
    if (navigation.isFocused()) navigate('MyMeansOfPaymentWebviewScreen', postedForm(urlPage, parametres));
  }

  return (
    <Group title={text('myBankCards')}>
      <Alert
        display={link.hasFailed}
        status="WARNING"
        iconName={IconName.EXCLAMATION_CIRCLE}
        title={connectionText('modules.connection.error.default.title')}
        description={connectionText('modules.connection.error.default.subtitle')}
      />
      <Alert
        status="INFO"
        title={text('addOrChangeYourBankCardsAtAnyTimeTitle')}
        description={text('addOrChangeYourBankCardsAtAnyTimeSubTitle')}
      />
      <Button variant="SECONDARY" loading={link.isLoading} onClick={() => void initCbWallet()}>
        {text('addOrChangeYourBankCardsAtAnyTimeLink')}
      </Button>
    </Group>
  );
});
