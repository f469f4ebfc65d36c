import { observer } from 'mobx-react-lite';
import { useState } from 'react';

import { ErrorNotification } from '@/components/errors/ErrorNotification';
import { HeroCards } from '@/components/layout/HeroCards';
import { sendingButton } from '@/components/sendings/sendingButton';
import { Screen } from '@/components/screen/Screen';
import { useStores } from '@/core/stores';
import { Alert, Button, IconName, Text } from '@/design/app';
import { SkeletonBoxes } from '@/design/components/SkeletonBoxes';
import { BoostDataWelcomeCard, useBoostTexts } from '@/modules/consumption';
import { LinesError } from '@/modules/myLines';
import { useFocusEffect } from '@/screenHelpers/screen/useFocusEffect';

import { BoostDataConfirmationModal } from './BoostDataConfirmationModal';
import { openCockpit, useFetchBoostData } from './hooks';
import { t } from './wording.fr';

const texts = 'modules.myLinesNew.boostData';

/** A link leads here whatever the line has. */
const WithoutBoost = observer(function WithoutBoost() {
  const { hasLost, isRechargesDataAchetables } = useStores().myLinesStore;
  if (hasLost('rechargesDataAchetables')) return <LinesError title={t(`${texts}.unavailable`)} />;
  if (!isRechargesDataAchetables) return <SkeletonBoxes heights={[300]} />;
  return (
    <>
      <Alert status="INFO" title={t(`${texts}.none`)} />
      <Button variant="SECONDARY" onClick={openCockpit}>
        {t(`${texts}.savedData.button`)}
      </Button>
    </>
  );
});

/** Reads them at each visit, since one may run by now, whoever ordered it. Returns the retry. */
function useCurrentBoosts(contractId: string): () => Promise<void> {
  const read = useFetchBoostData();
  useFocusEffect(
    (isFocused) => {
      if (isFocused && contractId) void read(contractId);
    },
    [contractId],
  );
  return () => read(contractId);
}

/** Presents the current line's boost, and offers to start it. */
export const BoostDataFirstScreen = observer(function BoostDataFirstScreen() {
  const { lineSelectoreStore, myLinesStore } = useStores();
  const { boostOrders, gencodeId, hasLostCredit, isOnGoingBoostData, shouldDisplayBoostCard } = myLinesStore;
  const { hasFailed, isOutdated } = myLinesStore.detail('rechargesDataAchetables');
  const contractId = lineSelectoreStore.currentContractId ?? '';
  const retry = useCurrentBoosts(contractId);
  const { isBusy, isChecking, mayStand } = boostOrders.at(contractId);
  const isUnread = isChecking || isOutdated;
  // A response that came in part may tell it all the same.
  const isKnown = !isUnread && (!hasFailed || isOnGoingBoostData || shouldDisplayBoostCard);
  const boost = useBoostTexts();
  const [isModalOpen, setModalOpen] = useState(false);
  const title = t(`${texts}.title`);
  if (!gencodeId || hasLostCredit) {
    return (
      <Screen title={title}>
        <WithoutBoost />
      </Screen>
    );
  }

  const footer = (
    <>
      {hasFailed && !isKnown && <ErrorNotification title={t(`${texts}.unavailable`)} onRetry={retry} />}
      {isKnown && !shouldDisplayBoostCard && (
        <Text level="TWO" typo="has-text-centered">
          {t(`${texts}.${isOnGoingBoostData ? 'running' : 'usedUp'}`)}
        </Text>
      )}
      {mayStand && shouldDisplayBoostCard && !isUnread && (
        <Alert
          status="WARNING"
          title={t(`${texts}.savedData.unanswered.title`)}
          description={t(`${texts}.again.risk`)}
        />
      )}
      <Button
        variant="PRIMARY"
        {...sendingButton({ isBusy, isChecking: isUnread }, t(`${texts}.welcome.cta`, boost))}
        disabled={isUnread || !shouldDisplayBoostCard}
        onClick={() => setModalOpen(true)}
      />
    </>
  );
  return (
    <Screen title={title} padded={false} footer={footer}>
      <HeroCards iconName={IconName.LIGHTBULB_ON} title={t(`${texts}.welcome.heroTitle`, boost)}>
        <BoostDataWelcomeCard />
      </HeroCards>
      <BoostDataConfirmationModal isOpen={isModalOpen} onClose={() => setModalOpen(false)} />
    </Screen>
  );
});
