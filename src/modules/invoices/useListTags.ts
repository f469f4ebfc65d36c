import { useRef } from 'react';

import { useStores } from '@/core/stores';
import type { Stores } from '@/core/stores';
import { ActionClic, TagCoType } from '@/core/tags/enums';
import type { VisibleNotification } from '@/core/types/notification';
import { ClientStatus, stores } from '@/packages/invoices';
import { useFocusEffect } from '@/screenHelpers/screen/useFocusEffect';
import { useTags } from '@/screenHelpers/tags/useTags';

import { INVOICE_CARD_BUTTON, invoicesStatus } from './constants';

export interface ListTags {
  tagCard: (button: INVOICE_CARD_BUTTON) => void;
  tagNotice: (notice: VisibleNotification) => void;
}

const page = {
  page: 'Listes_des_factures',
  pageCategorie: 'Information',
  parcours: 'Hub',
  univers: 'Factures',
};

function whatIsOwed(): invoicesStatus {
  const has = (status: ClientStatus) =>
    stores.invoicesStore.payments.some(({ statutClient }) => statutClient === status);
  if (has(ClientStatus.SCHEDULED_UNPAID)) return invoicesStatus.MORATORY;
  return has(ClientStatus.UNPAID) ? invoicesStatus.UNPAID : invoicesStatus.NO_DISPUTE;
}

function variantOf(notices: Stores['notificationsStore']) {
  const mobile = notices.offerRepricingNotificationMobile.length > 0 ? '_Mobile' : '';
  const fixed = notices.offerRepricingNotificationFixe.length > 0 ? '_Fixe' : '';
  return {
    statutFactures: whatIsOwed(),
    encartBrindel: String(notices.offerBrindelNotification.length > 0),
    encartRepricing: mobile || fixed ? `true${mobile}${fixed}` : 'false',
  };
}

function nameOf(notice: VisibleNotification, notices: Stores['notificationsStore']) {
  const isAmong = (list: VisibleNotification[]) => list.some(({ id }) => id === notice.id);
  if (isAmong(notices.offerBrindelNotification)) return 'Encart_Brindel';
  return isAmong(notices.offerRepricingNotificationMobile)
    ? 'Encart_Reprincing_Mobile'
    : 'Encart_Reprincing_Fixe';
}

/** Reports that the list is shown, and what is pressed in its head. A press names the page as it was reported. */
export function useListTags(): ListTags {
  const { notificationsStore } = useStores();
  const { constructPageVariant, sendTags } = useTags();
  const reported = useRef({ ...page, pageVariante: '' });

  useFocusEffect((isFocused) => {
    if (!isFocused) return;
    reported.current = { ...page, pageVariante: constructPageVariant(variantOf(notificationsStore)) };
    void sendTags(TagCoType.PAGE, reported.current);
  }, []);

  const click = (actionclic: ActionClic, nomclic: string) =>
    void sendTags(TagCoType.CLIC, { actionclic, categorieclic: page.page, nomclic }, reported.current);

  return {
    tagCard(button) {
      if (button === INVOICE_CARD_BUTTON.DOWNLOAD) click(ActionClic.TELECHARGEMENT, 'Telecharger_facture');
    },
    tagNotice: (notice) => click(ActionClic.REDIRECTION, nameOf(notice, notificationsStore)),
  };
}
