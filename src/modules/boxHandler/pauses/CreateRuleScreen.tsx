import { observer } from 'mobx-react-lite';
import { useState } from 'react';

import { Screen } from '@/components/screen/Screen';
import { useStores } from '@/core/stores';
import { Alert, Button, IconName, StatusState } from '@/design/app';
import { goBack, navigate } from '@/navigation/navigate';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useTracking13and14 } from '@/screenHelpers/tags/tagPlan';

import { arePausesOn, getParentalControlStatus, getWifiControlStatus } from '../api/pauses';
import { boxHandlerScreenList } from '../boxHandlerScreenList';
import { useApiCall } from '../hooks/useApiCall';
import { useBoxWrite } from '../hooks/useBoxWrite';
import { openWay } from '../reach';
import { PauseFields } from './PauseFields';
import { readPause, replaceRules } from './replaceRules';
import { ConfirmationRuleCreationModal, DeleteRuleModal, PausesOff } from './ruleModals';
import { onCurrentDays, pauseOf, problemOf, rulesOf, summaryOf, texts } from './rules';
import type { Pause } from './rules';
import { t } from './wording.fr';

/** What the pause will do or, above a disabled button, what is still wrong with it. */
function CreateRuleNotification({ pause, isWifi, isOff }: { pause: Pause; isWifi: boolean; isOff: boolean }) {
  const problem = problemOf(pause);
  if (isOff && !problem) return <PausesOff isWifi={isWifi} />;
  const own = `${texts}.createRules.problems`;
  return (
    <Alert
      status={StatusState.INFO}
      iconName={IconName.INFOS_CIRCLE}
      title={problem ? t(`${own}.${problem}.title`) : summaryOf(pause, isWifi)}
      description={problem === 'notWithinDay' && t(`${own}.${problem}.description`)}
    />
  );
}

/** Creates a pause or, given its rules, changes or deletes it. */
export const CreateRuleScreen = observer(function CreateRuleScreen() {
  const stores = useStores();
  const { isWifi = false, rulesList } = useRouteParams<'CreateRuleScreen'>() ?? {};
  const [changed, setChanged] = useState<Pause>();
  const [dialog, setDialog] = useState<'confirmation' | 'deletion'>();
  // What the box may hold of this pause. A failed change can leave some of its days behind.
  const [known, setKnown] = useState(rulesList ?? []);
  const [isPartial, setPartial] = useState(false);
  const { send, isBusy, hasFailed, sayAccepted } = useBoxWrite('pause');
  const status = useApiCall(isWifi ? getWifiControlStatus : getParentalControlStatus);
  const isOff = status.wasRead && !arePausesOn(stores, isWifi);
  const pause = changed ?? pauseOf(known);
  const problem = problemOf(pause);
  const mode = `${texts}.${rulesList ? 'modifyRules' : 'createRules'}`;
  const closeDialog = () => setDialog(undefined);
  useTracking13and14(isWifi);

  const replace = (isDeletion = false) =>
    send(async () => {
      const way = openWay(stores);
      // Others may have removed days since it was opened. After a half-failed change, we have done so ourselves.
      const now = rulesList && !isPartial ? await readPause(stores, isWifi, rulesList, way) : known;
      if (!now) return { success: false };
      const next = onCurrentDays(pause, known, now);
      setKnown(now);
      if (changed) setChanged(next);
      if (!isDeletion && problemOf(next)) return { success: false };
      const result = await replaceRules(stores, isWifi, now, isDeletion ? [] : rulesOf(next), way);
      setPartial(!!result.left);
      if (result.left) setKnown([...now, ...result.left]);
      return result;
    });

  async function save() {
    if ((await replace()) === 'accepted') setDialog('confirmation');
  }

  async function remove() {
    const end = await replace(true);
    closeDialog();
    if (end !== 'accepted') return;
    sayAccepted();
    goBack();
  }

  function leave() {
    goBack();
    if (!isWifi) navigate(boxHandlerScreenList.RESTRICTED_DEVICE);
  }

  const footer = (
    <>
      {hasFailed && (
        <Alert
          status={StatusState.ERROR}
          title={t('modules.boxHandler.writeError')}
          description={t(`${texts}.createRules.${isPartial ? 'partial' : 'unchanged'}`)}
        />
      )}
      {(!hasFailed || problem) && <CreateRuleNotification pause={pause} isWifi={isWifi} isOff={isOff} />}
      <Button variant="PRIMARY" disabled={!changed || !!problem} loading={isBusy} onClick={() => void save()}>
        {t(`${mode}.cta`)}
      </Button>
      {rulesList && (
        <Button variant="SECONDARY" disabled={isBusy} onClick={() => setDialog('deletion')}>
          {t(`${texts}.modifyRules.delete`)}
        </Button>
      )}
    </>
  );

  return (
    <Screen title={t(`${mode}.${isWifi ? 'titleWifi' : 'titleBox'}`)} footer={footer}>
      <PauseFields pause={pause} disabled={isBusy} onChange={setChanged} />
      <ConfirmationRuleCreationModal
        openModal={dialog === 'confirmation'}
        isWifi={isWifi}
        isOff={isOff}
        pause={pause}
        onClose={closeDialog}
        onModalHide={leave}
      />
      <DeleteRuleModal
        openModal={dialog === 'deletion'}
        isBusy={isBusy}
        onClose={closeDialog}
        onValidate={() => void remove()}
      />
    </Screen>
  );
});
