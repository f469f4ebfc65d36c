import { observer } from 'mobx-react-lite';
import { useEffect, useRef, useState } from 'react';

import { useStores } from '@/core/stores';
import type { Maybe } from '@/core/types/Answered';
import { Button, Modal, ModalBody, ModalFooter } from '@/design/app';
import { navigate } from '@/navigation/navigate';
import { useFlag } from '@/screenHelpers/config/useFlag';
import { usePageTag } from '@/screenHelpers/tags/usePageTag';
import { useWebView } from '@/screenHelpers/webPages/useWebView';

import { Coordinates, OpeningHours } from './ShopDetails';
import { shopName } from './ShopLines';
import type { Shop } from './types';
import { shopText, t } from './wording.fr';

export const shopPage = { pageCategorie: 'Information', parcours: 'Boutiques', univers: 'Compte_info_perso' };

/** Asked at each opening, so that a failure heals. A response for another shop is dropped. */
function useTakesAppointments({ codePdv }: Shop, isWanted: boolean): boolean {
  const { favoriteShopStore } = useStores();
  const [eligibleCode, setEligibleCode] = useState<Maybe<string>>();

  useEffect(() => {
    if (!isWanted) return undefined;
    let isCurrent = true;
    void favoriteShopStore
      .fetchIsShopEligibleForAppointment(codePdv)
      .then((isEligible) => isCurrent && setEligibleCode(isEligible ? codePdv : undefined));
    return () => {
      isCurrent = false;
    };
  }, [codePdv, favoriteShopStore, isWanted]);

  return !!codePdv && eligibleCode === codePdv;
}

interface DetailModalProps {
  openModal: boolean;
  onClose: () => void;
  item: Shop;
  /** The id of the chosen shop. */
  radio: Maybe<string>;
  setRadio?: (idPdv: string) => void;
}

export const DetailModal = observer(function DetailModal(props: DetailModalProps) {
  const { openModal, onClose, item, radio, setRadio } = props;
  const { isFavoriteShopAppointmentEnabled } = useFlag('ENABLE_FAVORITE_SHOP_APPOINTMENT');
  const takesAppointments = useTakesAppointments(item, openModal && isFavoriteShopAppointmentEnabled);
  const openPage = useWebView();
  const isLeaving = useRef(false);
  const isChosen = !!radio && radio === item.idPdv;

  const page = {
    ...shopPage,
    page: `Boutique_detail_${item.libelle ?? ''}`,
    pageVariante: `[CtaSelectionFavori=${isChosen ? 'oui' : 'non'}]`,
  };
  usePageTag(openModal ? page : undefined, 'focus', [item.idPdv]);

  function changeOrSelect() {
    if (isChosen) isLeaving.current = true;
    else setRadio?.(item.idPdv ?? '');
    onClose();
  }

  function leaveIfAsked() {
    if (isLeaving.current) navigate('FavoriteShopSelectionScreen');
    isLeaving.current = false;
  }

  function bookAppointment() {
    onClose();
    const uriParams = { codePdv: encodeURIComponent(item.codePdv ?? '') };
    void openPage({ params: { uriKey: 'shopAppointment', uriParams, title: t('common.store') } });
  }

  return (
    <Modal active={openModal} onClose={onClose} onModalHide={leaveIfAsked} title={shopName(item)}>
      <ModalBody>
        <Coordinates item={item} />
        <OpeningHours shop={item} />
      </ModalBody>
      <ModalFooter>
        <Button variant={isChosen ? 'SECONDARY' : undefined} onClick={changeOrSelect}>
          {shopText(isChosen ? 'detailModal.changeStore' : 'detailModal.selectStore')}
        </Button>
        {takesAppointments && (
          <Button variant={isChosen ? 'CONVERSION' : 'SECONDARY'} onClick={bookAppointment}>
            {shopText('detailModal.appointment')}
          </Button>
        )}
      </ModalFooter>
    </Modal>
  );
});
