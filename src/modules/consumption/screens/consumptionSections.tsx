import type { SectionRow } from '@/components/layout/sections';

import { BoxConsumption } from '../box/BoxConsumption';
import { ImpactCarbon } from '../carbon/MobileImpactCarbon';
import { ResetInfo } from '../components/ResetInfo';
import { MobileConsumption } from '../mobile/MobileConsumption';
import { BoxMyInvoices } from '../sections/BoxMyInvoices';
import { ClientPackageAdapter } from '../sections/ClientPackageAdapter';
import { InternationalRefills } from '../sections/InternationalRefills';
import { MobileNetworkEntry } from '../sections/MobileNetworkEntry';
import { UsefulLink } from '../sections/UsefulLink';

interface ConsumptionFacts {
  /** A home box on the telephone line or on fibre; every other line counts as phones do. */
  isPlainBox: boolean;
  /** A phone or a data key. */
  isMobile: boolean;
  /** The operator can take the ways to the invoices and to another plan off the screen. */
  hasSideCards: boolean;
  /** Which of a box's counters the customer came for. */
  source: string | undefined;
}

/** The screen from top to bottom. */
export const consumptionSections: SectionRow<ConsumptionFacts>[] = [
  { name: 'dates', draw: () => <ResetInfo /> },
  {
    name: 'box',
    draw: ({ source }) => <BoxConsumption source={source} />,
    when: ({ isPlainBox }) => isPlainBox,
  },
  { name: 'mobile', draw: () => <MobileConsumption />, when: ({ isPlainBox }) => !isPlainBox },
  { name: 'travel', draw: () => <InternationalRefills />, when: ({ isMobile }) => isMobile },
  { name: 'invoices', draw: () => <BoxMyInvoices />, when: ({ hasSideCards }) => hasSideCards },
  { name: 'plan', draw: () => <ClientPackageAdapter />, when: ({ hasSideCards }) => hasSideCards },
  { name: 'carbon', draw: () => <ImpactCarbon />, when: ({ isMobile }) => isMobile },
  { name: 'network', draw: () => <MobileNetworkEntry />, when: ({ isMobile }) => isMobile },
  { name: 'links', draw: () => <UsefulLink /> },
];
