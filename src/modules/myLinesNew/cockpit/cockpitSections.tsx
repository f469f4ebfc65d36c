import type { SectionRow } from '@/components/layout/sections';
import { BoxFeatures } from '@/modules/boxHandler';
import { FixeConsumption } from '@/modules/consumption';
import { AlertMyLinesError } from '@/modules/homeScreen';
import type { Equipment } from '@/modules/myLines';

import { RecommandedOptions } from '../recommendedOptions/RecommandedOptions';
import { BoxRenameLine } from './BoxRenameLine';
import { ConfigureLines } from './ConfigureLines';
import { EquipementMobileCard } from './EquipementMobileCard';
import { LastInvoiceOfLine } from './LastInvoiceWidget';
import { MobileConsumption } from './MobileConsumption';
import { NeedHelp } from './NeedHelp';
import { SolvantaDisplayNameOfLine } from './SolvantaDisplayNameOfLine';
import { SolvantaPackage } from './SolvantaPackage';

interface CockpitFacts {
  /** False for the first frame of a phone that draws slowly: what is long to draw waits for the next one. */
  isRendering: boolean;
  isMobileLine: boolean;
  /** A box on a landline, as opposed to one on the mobile network. */
  isHomeBox: boolean;
  isDelegatedOrRestricted: boolean;
  equipment: Equipment;
}

/** Says which line it is. */
export const titleSections: SectionRow<CockpitFacts>[] = [
  { name: 'alerts', draw: () => <AlertMyLinesError /> },
  { name: 'rename', draw: () => <BoxRenameLine />, when: (facts) => !facts.isDelegatedOrRestricted },
  { name: 'name', draw: () => <SolvantaDisplayNameOfLine /> },
];

/**
 * What there is to know about the line: the last invoice, the package, what it used, its options, its box or its
 * phone.
 */
export const lineSections: SectionRow<CockpitFacts>[] = [
  { name: 'lastInvoice', draw: () => <LastInvoiceOfLine /> },
  { name: 'package', draw: () => <SolvantaPackage /> },
  { name: 'mobileConsumption', draw: () => <MobileConsumption />, when: ({ isMobileLine }) => isMobileLine },
  { name: 'boxConsumption', draw: () => <FixeConsumption />, when: ({ isMobileLine }) => !isMobileLine },
  { name: 'options', draw: ({ isRendering }) => <RecommandedOptions isRendering={isRendering} /> },
  {
    name: 'box',
    draw: ({ isRendering }) => <BoxFeatures isRendering={isRendering} />,
    when: ({ isHomeBox }) => isHomeBox,
  },
  {
    name: 'phone',
    draw: ({ equipment, isRendering }) => (
      <EquipementMobileCard equipment={equipment} isRendering={isRendering} />
    ),
  },
];

/** These come last: on a child's line, below its own section. */
export const closingSections: SectionRow<CockpitFacts>[] = [
  { name: 'help', draw: ({ isRendering }) => <NeedHelp isRendering={isRendering} /> },
  { name: 'configure', draw: ({ isRendering }) => <ConfigureLines isRendering={isRendering} /> },
];
