import { runInAction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { use, useEffect, useSyncExternalStore } from 'react';

import { untold } from '@/core/session/news';
import { IconName, StatusState, ToasterContext } from '@/design/app';
import { appState } from '@/platform/appState';

const looks = {
  accepted: { alert: StatusState.SUCCESS, iconName: IconName.CHECK_CIRCLE },
  refused: { alert: StatusState.ERROR, iconName: IconName.EXCLAMATION_CIRCLE },
  unanswered: { alert: StatusState.WARNING, iconName: IconName.EXCLAMATION_CIRCLE },
};

const place = { duration: 12_000, position: 'TOP', offset: 50 } as const;

/** Tells the customer, on whatever screen they are, how an order ended that they have left. One at a time. */
export const OrderNews = observer(function OrderNews() {
  const [news] = untold;
  const { show, hide } = use(ToasterContext);
  const isSeen = useSyncExternalStore(appState.onChange, appState.current) !== 'background';

  useEffect(() => {
    if (!news || !isSeen) return undefined;
    const { title, description, onPress, outcome } = news;
    const forget = () => runInAction(() => untold.remove(news));
    const open = () => {
      hide();
      onPress?.();
    };
    show({
      ...place,
      ...looks[outcome],
      title,
      description,
      onHide: forget,
      closable: forget,
      ...(onPress && { onClick: open }),
    });
    return hide;
  }, [hide, isSeen, news, show]);

  return null;
});
