import { useRef, useState } from 'react';

import { useStores } from '@/core/stores';
import type { Maybe } from '@/core/types/Answered';
import { files } from '@/platform/files';
import { useWebView } from '@/screenHelpers/webPages/useWebView';

import type { Accessory } from '../types';
import { t } from '../wording.fr';
import { calculatePrice, couponFileName, isRefund, nameToDisplay } from './rules';

function useCoupon(item: Accessory) {
  const { kaleon } = useStores();
  const [state, setState] = useState<'idle' | 'downloading' | 'failed'>('idle');
  const isBusy = useRef(false);

  async function downloadDocumentPdf(): Promise<void> {
    if (!item.urlDocumentOdr || isBusy.current) return;
    isBusy.current = true;
    setState('downloading');
    try {
      await files.openPdf(await files.download(item.urlDocumentOdr, 'documents', couponFileName(item)));
      setState('idle');
    } catch (error) {
      kaleon.traceError(error, 'Download coupon failed');
      setState('failed');
    }
    isBusy.current = false;
  }

  return {
    downloadDocumentPdf,
    isDownloading: state === 'downloading',
    hasDownloadFailed: state === 'failed',
  };
}

/** What an accessory's card shows and does. */
export function useShoppingAccessoryItem(item: Accessory) {
  const openPage = useWebView();
  const promotionsAppliquees = item.promotionsCalculees?.promotionsAppliquees ?? [];

  function onClickItem(urlProduct: Maybe<string>, isSeeMore = false): void {
    const title = t('modules.myLines.equipment.allInAccessory.webviewTitle');
    void openPage({
      params: isSeeMore
        ? { title, uriKey: 'accessories' }
        : { title, uriKey: 'accessoriesItem', uriParams: { urlProduct } },
    });
  }

  return {
    ...calculatePrice(item),
    ...useCoupon(item),
    name: nameToDisplay(item.marque, item.nom),
    promotionsAppliquees,
    estSousReserve: promotionsAppliquees.some(isRefund),
    onClickItem,
  };
}
