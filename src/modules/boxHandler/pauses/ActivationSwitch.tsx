import { observer } from 'mobx-react-lite';

import { useStores } from '@/core/stores';
import { ActionClic } from '@/core/tags/enums';
import { Icon, IconName, Switch } from '@/design/app';
import { useClickTag } from '@/screenHelpers/tags/useClickTag';

import { arePausesOn, setParentalControlStatus, setWifiControlStatus } from '../api/pauses';
import { Panel } from '../components/pieces';
import { Line, Strong } from '../components/rows';
import { useBoxWrite, useWriteToasts } from '../hooks/useBoxWrite';
import { parentalControlStatus } from '../types';
import { texts } from './rules';
import { t } from './wording.fr';

/** Switches all the pauses of one side. It shows what the box reports, never what was asked for. */
export const ActivationSwitch = observer(function ActivationSwitch({ isWifi = false }: { isWifi?: boolean }) {
  const stores = useStores();
  const toasts = useWriteToasts();
  const { send, isBusy } = useBoxWrite('pause', isWifi ? 'wifi' : 'box');
  const tagClick = useClickTag({
    page: isWifi ? 'Wifi_accueil' : 'Kubo_accueil',
    pageCategorie: 'Information',
    parcours: 'Controle_acces',
    univers: 'Offre',
  });
  const isOn = () => arePausesOn(stores, isWifi);
  const label = t(`${texts}.${isWifi ? 'wifi' : 'box'}.switch`);

  async function toggle() {
    const setStatus = isWifi ? setWifiControlStatus : setParentalControlStatus;
    const wanted = isOn() ? parentalControlStatus.DISABLE : parentalControlStatus.ENABLE;
    const end = await send(() => setStatus(stores, wanted));
    if (end === 'ignored') return;
    if (end !== 'accepted') return toasts.reportRefusal();
    tagClick({
      actionclic: isOn() ? ActionClic.SELECTION : ActionClic.DESELECTION,
      categorieclic: 'Pause',
      nomclic: 'Ensemble_des_pauses',
    });
    toasts.confirm(t(`${texts}.toast.${isOn() ? 'enable' : 'disable'}`));
  }

  return (
    <Panel>
      <Line
        start={<Icon name={IconName.PAUSE} />}
        end={<Switch aria-label={label} checked={isOn()} disabled={isBusy} onChange={() => void toggle()} />}
      >
        <Strong>{label}</Strong>
      </Line>
    </Panel>
  );
});
