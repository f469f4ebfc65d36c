import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';

import { useStores } from '@/core/stores';
import { navigate } from '@/navigation/navigate';

import { boxHandlerScreenList } from '../boxHandlerScreenList';
import { Question } from '../components/Question';
import type { Way } from '../reach';
import { useIHM } from '../remote/useIHM';
import { t } from '../signIn/wording.fr';

const texts = 'modules.boxHandler.lostBox';
/** In milliseconds. A form whose change was accepted leaves by itself, although the change cost the phone its Wi-Fi. */
const patience = 500;

interface LostBoxModalProps {
  isLost: boolean;
  /** The screen is, rather than a way back to the box. */
  isOnView: boolean;
  /** The way to the box that the screen was opened for. */
  way: Way;
  leave: () => void;
}

/** Offers a way back to the box over a screen that has lost it, and keeps that screen as it is. */
export const LostBoxModal = observer(function LostBoxModal({
  isLost,
  isOnView,
  way,
  leave,
}: LostBoxModalProps) {
  const { boxLoginStore, dataStore } = useStores();
  const openRemoteSession = useIHM(way ?? '');
  const [isOpen, setOpen] = useState(false);
  const isDue = isLost && isOnView && !boxLoginStore.state;
  const cause = way !== null || dataStore.isBoxAccessible ? 'signedOut' : 'unreachable';

  useEffect(() => {
    const timer = setTimeout(() => setOpen(isDue), isDue ? patience : 0);
    return () => clearTimeout(timer);
  }, [isDue]);

  function reconnect() {
    if (way !== null) void openRemoteSession();
    else if (dataStore.isBoxAccessible) navigate(boxHandlerScreenList.ADMIN_HOME);
    else navigate(boxHandlerScreenList.KUBO_CONNECTION);
  }

  return (
    <Question
      isOpen={isOpen && isDue}
      title={t(`${texts}.${cause}.title`)}
      text={t(`${texts}.${cause}.text`)}
      primary={{ label: t(`${texts}.reconnect`), onClick: reconnect }}
      secondary={{ label: t(`${texts}.leave`), onClick: leave }}
    />
  );
});
