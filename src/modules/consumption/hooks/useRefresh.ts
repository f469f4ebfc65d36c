/*
 * Answers a pull by loading the person's figures again, or by a toast that it is not yet time. The
 * stored record goes through nextRefresh, and what that grants is stored in turn, so the next pull
 * is measured against it.
 */
import { useContext } from 'react';

import { useStores } from '@/core/stores';
import { IconName, ToasterContext } from '@/design/app';

import { t } from '../wording.fr';
import { nextRefresh } from './nextRefresh';
import { useLazyInit } from './useLazyInit';

/** What a pull does: it asks for new figures, as often as the operator allows, and says whether it did. */
export function useRefresh() {
  const { authStore, consumptionStore, kaleon } = useStores();
  const { hide, show } = useContext(ToasterContext);
  const load = useLazyInit({ idPerson: authStore.idPerson });

  const tell = (name: string, duration: number) =>
    show({
      title: t(`modules.consumption.toast.${name}`),
      duration,
      iconName: IconName.INFOS_CIRCLE,
      onClick: hide,
    });

  function onRefresh(): void {
    const record = nextRefresh(consumptionStore.refreshControle);
    if (!record) return tell('notReady', 7000);
    // Not awaited: the record and the toast follow at once, so a load that fails later is traced
    // and still counts as a refresh.
    load().catch((error: unknown) => kaleon.traceError(error, 'useRefresh'));
    consumptionStore.updateRefreshControle(record);
    tell('success', 5000);
  }

  return { onRefresh };
}
