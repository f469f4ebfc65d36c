import { runInAction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { use, useEffect, useState, useSyncExternalStore } from 'react';

import { untold } from '@/core/session/news';
import { useStores } from '@/core/stores';
import { IconName, StatusState, ToasterContext } from '@/design/app';
import { openSheets } from '@/design/helpers/openSheets';
import { appState } from '@/platform/appState';

const looks = {
  accepted: { alert: StatusState.SUCCESS, iconName: IconName.CHECK_CIRCLE },
  refused: { alert: StatusState.ERROR, iconName: IconName.EXCLAMATION_CIRCLE },
  unanswered: { alert: StatusState.WARNING, iconName: IconName.EXCLAMATION_CIRCLE },
};

const place = { duration: 12_000, offset: 10 };

/** What is gone sooner was read by nobody, in milliseconds. */
const readingTime = 2000;
/** How long another toast that took its place may stay. */
const otherToast = 6000;

/** Dialogs lie above every toast, and a press on the news would lead to a screen below the web view. */
function useIsInSight(): boolean {
  const { webviewStore } = useStores();
  const isForeground = useSyncExternalStore(appState.onChange, appState.current) !== 'background';
  const isBelowDialog = useSyncExternalStore(openSheets.onChange, openSheets.areAny);
  return isForeground && webviewStore.isClosed && !isBelowDialog;
}

/**
 * Tells the customer, on whatever screen they are, how a sending ended that they have left. One at a time, and each
 * until they could read it.
 */
export const SendingNews = observer(function SendingNews() {
  const [news] = untold;
  const { show, hide } = use(ToasterContext);
  const isInSight = useIsInSight();
  const [attempt, setAttempt] = useState(0);

  useEffect(() => {
    if (!news || !isInSight) return undefined;
    const { title, description, onPress, outcome } = news;
    const begun = Date.now();
    let isShown = true;
    let isOver = false;
    let next: ReturnType<typeof setTimeout> | undefined;
    const forget = () => runInAction(() => untold.remove(news));

    function onHide() {
      isShown = false;
      if (Date.now() - begun >= readingTime) forget();
      else if (!isOver) next = setTimeout(() => setAttempt((count) => count + 1), otherToast);
    }
    function open() {
      forget();
      onPress?.();
    }

    show({
      ...place,
      ...looks[outcome],
      title,
      description,
      onHide,
      closable: forget,
      ...(onPress && { onClick: open }),
    });
    return () => {
      isOver = true;
      clearTimeout(next);
      if (isShown) hide();
    };
  }, [attempt, hide, isInSight, news, show]);

  return null;
});
