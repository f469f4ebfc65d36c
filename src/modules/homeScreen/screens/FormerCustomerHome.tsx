import { ScrollView, Section, TesseraColor } from '@/design/app';
import { SoonMessage } from '@/modules/soon';

import { HomeNotices } from '../components/HomeNotices';
import { UpperHero } from '../components/UpperHero';
import { HomeFrame } from './HomeFrame';

/** Stands where the home screen of somebody whose contracts have all ended will be. */
export const FormerCustomerHome = () => (
  <HomeFrame>
    <ScrollView>
      <UpperHero />
      <HomeNotices />
      <Section backgroundColor={TesseraColor.NEUTRAL_FADE}>
        <SoonMessage />
      </Section>
    </ScrollView>
  </HomeFrame>
);
