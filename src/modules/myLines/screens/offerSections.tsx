/*
 * Two ordered tables of sections for a line's page, one for the offer and one for what accompanies
 * it. A row's `when` decides from the stores whether it applies, and its `draw` builds the element
 * from the same stores. The order of the rows matters, and conditions are independent, so several
 * rows may hold at once.
 */
import type { SectionRow } from '@/components/layout/sections';
import { flag } from '@/core/config/tables/flag';
import type { Stores } from '@/core/stores';
import { IMComponent } from '@/modules/assistance';

import { Benefits } from '../components/Benefits';
import { CardDetails } from '../components/CardDetails';
import { CardManageLine } from '../components/CardManageLine';
import { CardMoving } from '../components/CardMoving';
import { EquipmentRestitutionBox } from '../components/EquipmentRestitutionBox';
import { KuboServices } from '../components/KuboServices';
import { LinesError } from '../components/LinesError';
import { hasLostAccess, hasLostBenefits } from '../losses';
import { t } from '../wording.fr';

type Row = SectionRow<Stores>;

/** The offer itself. Equipment to give back stands above it. */
export const offerSections: Row[] = [
  {
    name: 'restitution',
    when: ({ distantConfigStore }) => distantConfigStore.isToggleActive(flag.ENABLE_EQUIPMENT_RESTITUTION),
    draw: () => <EquipmentRestitutionBox />,
  },
  {
    name: 'failure',
    // A missing subscription counts as a failure, just as a lost detail or price does. With a
    // subscription but a lost price, both this row and the offer hold, and the error stands above
    // the card; without a subscription the error replaces it.
    when: ({ myLinesStore }) =>
      myLinesStore.hasLost('packageChangeEligibility', 'calculateReconstructedData') ||
      myLinesStore.hasLostPrice ||
      !myLinesStore.currentContract.subscription,
    draw: () => <LinesError />,
  },
  {
    name: 'offer',
    when: ({ myLinesStore }) => !!myLinesStore.currentContract.subscription,
    // When the person's access lines are lost, nothing tells that they have fibre already, and
    // isElligibleToFiber could be true for somebody who has it. Hence the second condition.
    draw: ({ myLinesStore }) => (
      <CardDetails
        contract={myLinesStore.currentContract}
        address={myLinesStore.address}
        isElligibleToFiber={myLinesStore.isElligibleToFiber && !hasLostAccess(myLinesStore)}
      />
    ),
  },
  {
    name: 'moving',
    when: ({ myLinesStore }) => myLinesStore.currentContract.isBox4G5G,
    draw: () => <CardMoving />,
  },
];

/** What comes with it. A box's services stand first, and the way to the chat last. */
export const lineSections: Row[] = [
  {
    name: 'services',
    when: ({ myLinesStore }) => myLinesStore.currentContract.isKubo,
    draw: () => <KuboServices />,
  },
  {
    name: 'lostBenefits',
    when: ({ myLinesStore }) => hasLostBenefits(myLinesStore),
    draw: () => <LinesError title={t('modules.myLines.benefits.error')} />,
  },
  {
    name: 'benefits',
    // An empty list of additional offers passes, and only null or undefined doesn't. A box needs
    // no such list.
    when: ({ myLinesStore: { currentContract } }) =>
      currentContract.isKubo || currentContract.additionalOffers != null,
    draw: ({ myLinesStore }) => <Benefits contract={myLinesStore.currentContract} />,
  },
  {
    name: 'manageLine',
    // This row has no condition, and the selector may have no current contract, in which case the
    // type is undefined.
    draw: ({ lineSelectoreStore }) => (
      <CardManageLine typeLine={lineSelectoreStore.currentContract?.typeLigne} />
    ),
  },
  {
    name: 'chat',
    // The toggle doesn't remove the row: it reaches the component as `enabled`.
    draw: ({ distantConfigStore }) => (
      <IMComponent enabled={distantConfigStore.isToggleActive(flag.ENABLE_IM_MY_LINES)} showlabel />
    ),
  },
];
