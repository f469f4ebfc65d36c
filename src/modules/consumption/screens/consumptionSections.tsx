import type { SectionRow } from '@/components/layout/sections';

import { BoxConsumption } from '../box/BoxConsumption';
import { ResetInfo } from '../components/ResetInfo';
import { MobileConsumption } from '../mobile/MobileConsumption';

export interface ConsumptionFacts {
  /** A home box on the telephone line or on fibre; every other line counts as phones do. */
  isPlainBox: boolean;
  /** Which of a box's counters the customer came for. */
  source: string | undefined;
}

/** The screen from top to bottom. Travel passes, the ways to invoices and to another plan, and links join below. */
export const consumptionSections: SectionRow<ConsumptionFacts>[] = [
  { name: 'dates', draw: () => <ResetInfo /> },
  {
    name: 'box',
    draw: ({ source }) => <BoxConsumption source={source} />,
    when: ({ isPlainBox }) => isPlainBox,
  },
  { name: 'mobile', draw: () => <MobileConsumption />, when: ({ isPlainBox }) => !isPlainBox },
];
