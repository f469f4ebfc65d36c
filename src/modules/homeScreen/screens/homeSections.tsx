import type { SectionRow } from '@/components/layout/sections';
import { CustomizeMyLinesBox } from '@/modules/customizeMyLines';
import { UpdateNotification } from '@/modules/onBoarding';

import { BottomBanner } from '../components/banners';
import { HomeNotices } from '../components/HomeNotices';
import { LostNoticesNotice } from '../components/LostNoticesNotice';
import { NeedHelpSection } from '../components/NeedHelpSection';
import { TestFlagProduction } from '../components/TestFlagProduction';
import { UpperHero } from '../components/UpperHero';
import { BoxDiscounts } from '../discounts/BoxDiscounts';
import { MyLinesSection } from '../lines/MyLinesSection';

export interface HomeFacts {
  isHolder: boolean;
}

export const sectionsAboveLines: SectionRow<HomeFacts>[] = [
  { name: 'greeting', draw: () => <UpperHero /> },
  { name: 'notices', draw: () => <HomeNotices /> },
  { name: 'lostNotices', draw: () => <LostNoticesNotice /> },
  { name: 'update', draw: () => <UpdateNotification /> },
  { name: 'testFlag', draw: () => <TestFlagProduction /> },
  { name: 'lines', draw: () => <MyLinesSection /> },
];

export const sectionsBelowLines: SectionRow<HomeFacts>[] = [
  { name: 'discounts', draw: () => <BoxDiscounts isHome />, when: ({ isHolder }) => isHolder },
  { name: 'help', draw: () => <NeedHelpSection /> },
  { name: 'names', draw: () => <CustomizeMyLinesBox />, when: ({ isHolder }) => isHolder },
  { name: 'banner', draw: () => <BottomBanner />, when: ({ isHolder }) => isHolder },
];
