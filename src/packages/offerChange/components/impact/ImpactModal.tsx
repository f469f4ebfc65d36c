/*
 * Draws the dialog that lists what a choice would cost or take away, with a button to go ahead.
 * What concerns the choice itself comes in through `impactModal`, while the sections on the other
 * lines read the offer store on their own. Several of those sections render nothing when they have
 * nothing to say, so the dialog places them without testing their content first. The decisions go
 * back to the caller through the callbacks.
 */
import { observer } from 'mobx-react-lite';

import { ErrorNotification } from '@/components/errors/ErrorNotification';
import { Button, Icon, IconName, Modal, Title } from '@/design/editions/offerChange';

import { useFlags } from '../../hooks/useFlags';
import { useScreenTag } from '../../hooks/useScreenTag';
import type { ImpactItem } from '../../rules/secondaryOffers';
import { useStore } from '../../stores';
import { t } from '../../wording.fr';
import { SheetBody } from '../layout';
import {
  ImpactCostMigration,
  ImpactDiscounts,
  ImpactLostDicountsSolvanta,
  ImpactLostDiscounts,
  KeepContactBox,
  OmbrelAlert,
} from './impactSections';
import type { MigrationCost } from './impactSections';
import { RecapitulatifImpact } from './RecapitulatifImpact';

interface ImpactModalProps {
  /**
   * One object feeds several places: it is spread into `ImpactCostMigration`, which takes its
   * description, cost and date, while `discounts` and the titles are read here.
   */
  impactModal: MigrationCost & { title: string; discounts: ImpactItem[]; btnChoosePackageTitle: string };
  closeModal: () => void;
  onClickBtnChoosePackage: () => void;
  /**
   * Without this callback the second button isn't drawn, so the caller decides whether refusing is
   * offered.
   */
  onClickBtnChooseAnotherPackage?: () => void;
  /** Asks again what the plan does to the other lines, if nobody knows. */
  onRetryOtherLines?: () => unknown;
}

/** Tells what a plan or an option would change, before it enters the cart. It is open while it is rendered. */
export const ImpactModal = observer(function ImpactModal(props: ImpactModalProps) {
  // `onRetryOtherLines` stays on `props`. The error needs both this callback and
  // `areOtherLinesUnknown`: without the callback, unknown lines are not reported here.
  const { impactModal, closeModal, onClickBtnChoosePackage, onClickBtnChooseAnotherPackage } = props;
  const { areOtherLinesUnknown, commercialAdvantageOrder, mainOfferApplicableAdvantage } =
    useStore('offerStore');
  // The flag chooses between two sections on lost discounts, so they never stand together; the
  // recapitulation further down doesn't depend on it.
  const { isSolvantaMigrationEnabled } = useFlags();
  useScreenTag({ site: 'Espace_client', page: 'Popin_alerte_impact_global', about: 'basket' });

  return (
    <Modal active bottom closeIcon swipable={false} title={impactModal.title} onClose={closeModal}>
      <SheetBody>
        <Icon name={IconName.INFOS_CIRCLE} size="large" align="ALIGNED_CENTER" />
        <Title level="TWO" typo="has-text-centered">
          {impactModal.title}
        </Title>
        <ImpactCostMigration {...impactModal} />
        <ImpactDiscounts discounts={impactModal.discounts} />
        {isSolvantaMigrationEnabled ? <ImpactLostDicountsSolvanta /> : <ImpactLostDiscounts />}
        {props.onRetryOtherLines && areOtherLinesUnknown && (
          <ErrorNotification
            title={t('components.ImpactModal.unknown.title')}
            subtitle={t('components.ImpactModal.unknown.description')}
            onRetry={props.onRetryOtherLines}
          />
        )}
        <RecapitulatifImpact />
        <OmbrelAlert />
        {(commercialAdvantageOrder || mainOfferApplicableAdvantage) && <KeepContactBox />}
        <Button onClick={onClickBtnChoosePackage}>{impactModal.btnChoosePackageTitle}</Button>
        {onClickBtnChooseAnotherPackage && (
          <Button variant="SECONDARY" onClick={onClickBtnChooseAnotherPackage}>
            {t('screens.OfferDetailScreen.impact.ctas.not-chosen')}
          </Button>
        )}
      </SheetBody>
    </Modal>
  );
});
