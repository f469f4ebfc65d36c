/*
 * Lays out the equipment page as a table of sections, each with a name, a way to draw it and, for
 * many, a condition on the facts of the line. The order of the rows is the order on the page, so
 * moving a row moves its card. Conditions that exclude each other choose between variants or
 * places of a card, as with the two resale rows around the help. The screen supplies the facts;
 * some of the cards read more from the stores themselves.
 */
import type { SectionRow } from '@/components/layout/sections';
import { TypeLine } from '@/core/enums';
import type { LineKind } from '@/core/enums';
import type { Fetched } from '@/core/gateway/Fetched';
import type { TagFields } from '@/core/tags/pageVariables';
import type { Maybe } from '@/core/types/Answered';
import { isKey4GOrBox4G } from '@/core/utils/lineTypes';
import { SkeletonBoxes } from '@/design/components/SkeletonBoxes';
import { InteractionStudio, keyBanner } from '@/modules/banners';

import { LinesError } from '../components/LinesError';
import type { Equipment } from '../models/Equipment';
import type { Product } from '../types';
import { EmergencyAndAssistance } from './EmergencyAndAssistance';
import { ParentalAndPurchaseCode, SimEntries } from './entries';
import { EquipmentDefaultCardDetails } from './EquipmentDefaultCardDetails';
import { EquipmentMobileRecommendedTerminals } from './EquipmentMobileRecommendedTerminals';
import { EquipmentMobileCardDetails, ManageMyPhone } from './mobileCards';
import { AllInAccessory, ChangePhone, ResellMobile } from './salesCards';
import { InsuranceBox4GKey4G, ManageBox4GAndKey4G, SimCardAndTV } from './wirelessCards';
import { text } from './wording.fr';

interface EquipmentFacts {
  contractId: Maybe<string>;
  equipment: Equipment;
  typeLine: LineKind;
  isHolder: boolean;
  /**
   * Failure and value are separate: products may have failed and still hold a value, and the box
   * rows below tell these cases apart.
   */
  products: Fetched<Product[]>;
  havePhonesFailed: boolean;
  isOmbrelEnabled: boolean;
  pageParams: TagFields;
}

/**
 * A 4G key shares the phone's card and so skips the box rows; line types other than these two take
 * the box rows instead.
 */
const isMobileLike = ({ typeLine }: EquipmentFacts) =>
  typeLine === TypeLine.MOBILE || typeLine === TypeLine.CLE4G;

/**
 * With a `maxResellPrice` of 0 a mobile line gets neither resale row, and the other line types get
 * none at any price.
 */
const isResellable = ({ equipment, typeLine }: EquipmentFacts) =>
  typeLine === TypeLine.MOBILE && equipment.maxResellPrice > 0;

const drawResale = ({ equipment }: EquipmentFacts) => (
  <ResellMobile equipment={equipment} maxResellPrice={equipment.maxResellPrice} />
);

const boxHeight = 200;

export const equipmentSections: SectionRow<EquipmentFacts>[] = [
  {
    name: 'phone',
    when: isMobileLike,
    draw: ({ contractId, equipment }) => (
      <EquipmentMobileCardDetails contractId={contractId} equipment={equipment} />
    ),
  },
  {
    name: 'lostBox',
    // Without any of the boxes, the card itself is the notice.
    when: (facts) => !isMobileLike(facts) && !!facts.products.value && facts.products.hasFailed,
    // A failure that left a value puts this notice above the box card. The test on the value keeps
    // the same message from standing twice when nothing came.
    draw: () => <LinesError title={text('boxError')} />,
  },
  {
    name: 'box',
    when: (facts) => !isMobileLike(facts),
    // With a value the card shows the box, and after a failure without one it shows its own error.
    // With neither, the answer is still awaited and the skeleton holds the place.
    draw: ({ equipment, products: { hasFailed, value } }) =>
      value || hasFailed ? (
        <EquipmentDefaultCardDetails equipment={equipment} hasProducts={!!value} />
      ) : (
        <SkeletonBoxes heights={[boxHeight]} />
      ),
  },
  {
    name: 'changePhone',
    // Eligibility keeps this card and the `terminals` row from appearing together. A user who
    // isn't the holder doesn't get it at all.
    when: (facts) => isMobileLike(facts) && facts.isHolder && !facts.equipment.isEligibleToRenewal,
    draw: () => <ChangePhone />,
  },
  {
    name: 'lostTerminals',
    // The notice doesn't replace the phones: the next row tests eligibility alone, so phones that
    // are known still appear below, and an empty list draws nothing there.
    when: ({ equipment, havePhonesFailed }) => equipment.isEligibleToRenewal && havePhonesFailed,
    draw: () => <LinesError title={text('recommendedTerminals.error')} />,
  },
  {
    name: 'terminals',
    when: ({ equipment }) => equipment.isEligibleToRenewal,
    draw: () => <EquipmentMobileRecommendedTerminals />,
  },
  {
    name: 'banner',
    // The row has no condition, as the flag is handed to the banner even when it is false.
    draw: ({ isOmbrelEnabled, pageParams }) => (
      <InteractionStudio
        interactionEndPoint="ombrel_equipment_banner"
        analyticsName="App_equipment_ombrel_banner"
        traceErrorScreenName="EquipmentScreen"
        bannerKey={keyBanner.OMBREL_BANNER}
        cacheKey={keyBanner.OMBREL_BANNER}
        flag={isOmbrelEnabled}
        pageParams={pageParams}
        disabledPadding
      />
    ),
  },
  {
    name: 'resaleForRenewal',
    // Eligibility alone decides the place of the resale. A mobile line with a `maxResellPrice` of
    // 120 is drawn here, above the help, when it can be renewed, and by the `resale` row below the
    // help when it can't.
    when: (facts) => isResellable(facts) && facts.equipment.isEligibleToRenewal,
    draw: drawResale,
  },
  {
    name: 'help',
    draw: ({ contractId, typeLine }) => (
      <EmergencyAndAssistance contractId={contractId} typeLine={typeLine} />
    ),
  },
  {
    name: 'managePhone',
    when: ({ typeLine }) => typeLine === TypeLine.MOBILE,
    draw: () => <ManageMyPhone />,
  },
  {
    name: 'resale',
    when: (facts) => isResellable(facts) && !facts.equipment.isEligibleToRenewal,
    draw: drawResale,
  },
  {
    name: 'wireless',
    // The `accessories` row tests the exact opposite, so a line gets one of the two rows and never
    // both.
    when: ({ typeLine }) => isKey4GOrBox4G(typeLine),
    draw: ({ typeLine }) => (
      <>
        <ManageBox4GAndKey4G typeLine={typeLine} />
        <InsuranceBox4GKey4G />
        <SimCardAndTV />
      </>
    ),
  },
  {
    name: 'accessories',
    when: ({ typeLine }) => !isKey4GOrBox4G(typeLine),
    draw: ({ typeLine }) => <AllInAccessory typeLine={typeLine} />,
  },
  { name: 'sim', draw: () => <SimEntries /> },
  {
    name: 'codes',
    // The line type isn't enough here: the equipment must also report the codes, or a home box
    // without them would get entries to them.
    when: ({ equipment, typeLine }) => typeLine === TypeLine.FIXE && equipment.hasParentalAndPurchaseCode,
    draw: ({ contractId }) => <ParentalAndPurchaseCode contractId={contractId} />,
  },
];
