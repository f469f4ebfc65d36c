import { observer } from 'mobx-react-lite';
import { useState } from 'react';

import { ErrorNotification } from '@/components/errors/ErrorNotification';
import { useStores } from '@/core/stores';
import { ActionClic, TagCoType } from '@/core/tags/enums';
import { is4GOr5GBox } from '@/core/utils/lineTypes';
import { addEuros } from '@/core/utils/money';
import { replaceSpacesByUnderscore } from '@/core/utils/texts';
import { AttachModal } from '@/modules/myLinesNew';
import { useSessionReload } from '@/screenHelpers/session/useSessionReload';
import { useTags } from '@/screenHelpers/tags/useTags';

import { AddingPackageSkeleton } from './AddingPackageSkeleton';
import { AddingPackageTemplate } from './AddingPackageTemplate';
import { getPackageInfo } from './getPackageInfo';
import { t } from './wording.fr';

/** Invites the holder to add the kind of line that they lack, and says what they would save. */
export const AddingPackage = observer(function AddingPackage() {
  const { homeStore, lineSelectoreStore, myLinesStore } = useStores();
  const { sendTags } = useTags();
  const reload = useSessionReload();
  const [isOpen, setOpen] = useState(false);
  const total = homeStore.totalBenefitsSolvanta;
  const { montantGlobalPourOffresDetenues, montantGlobalPropose } = homeStore.discountsSolvantaData ?? {};
  const amount = addEuros([montantGlobalPourOffresDetenues ?? 0, montantGlobalPropose ?? 0]);
  const hasBox = lineSelectoreStore.accountHasKubo || myLinesStore.contracts.some(is4GOr5GBox);
  const info = getPackageInfo(total, montantGlobalPropose, hasBox, amount);

  function open() {
    const nomclic = replaceSpacesByUnderscore(info.buttonText);
    void sendTags(TagCoType.CLIC, { actionclic: ActionClic.AFFICHAGE, categorieclic: 'Mes_lignes', nomclic });
    setOpen(true);
  }

  if (homeStore.haveDiscountsFailed) {
    return <ErrorNotification title={t('common.solvantaHomeScreen.addPackage.error')} onRetry={reload} />;
  }

  return (
    <>
      <AttachModal
        isAddingPackage
        amount={amount}
        isOpenModal={isOpen}
        onClose={() => setOpen(false)}
        parentScreenTags="Home"
        showBoxLine={!hasBox}
        showMobileLine={hasBox}
      />
      {homeStore.isFetchSimulateImpactPu ? (
        <AddingPackageTemplate {...info} price={total === 0 ? undefined : amount} onCLick={open} />
      ) : (
        <AddingPackageSkeleton />
      )}
    </>
  );
});
