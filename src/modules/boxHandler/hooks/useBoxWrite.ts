import { use, useState } from 'react';

import { Order } from '@/core/gateway/Order';
import { useStores } from '@/core/stores';
import { IconName, StatusState, ToasterContext } from '@/design/app';

import type { BoxResult } from '../api/attempt';
import { t } from '../wording.fr';

/** A form's write: sent once, and busy until the box responds. `send` tells whether it was accepted. For an observer. */
export function useBoxWrite(traceName: string) {
  const { kaleon } = useStores();
  const [order] = useState(() => new Order<boolean>(kaleon, traceName));

  async function send(write: () => Promise<BoxResult>): Promise<boolean> {
    const { outcome } = await order.send(async () => (await write()).success);
    return outcome === 'accepted';
  }

  return { send, isBusy: order.isBusy, hasFailed: order.hasFailed, dismiss: () => order.dismiss() };
}

/** Says how a write ended, where no form stays to say it. */
export function useWriteToasts() {
  const { show } = use(ToasterContext);
  const place = { duration: 3000, position: 'TOP', offset: 50 } as const;
  return {
    confirm: (title: string) =>
      show({ ...place, title, iconName: IconName.CHECK_CIRCLE, alert: StatusState.SUCCESS }),
    reportRefusal: () =>
      show({
        ...place,
        title: t('modules.boxHandler.writeError'),
        iconName: IconName.EXCLAMATION_CIRCLE,
        alert: StatusState.ERROR,
      }),
  };
}
