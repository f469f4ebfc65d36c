import type { ReactNode } from 'react';

import { BackgroundHeight } from '@/components/layout/BackgroundHeight';
import { HeroCards } from '@/components/layout/HeroCards';
import { Image } from '@/design/app';

import { t } from '../wording.fr';
import { logo } from './GigaDonWidget';

/** The cards of the gifts' home, below what they are about. */
export const GiftHero = ({ children }: { children: ReactNode }) => (
  <HeroCards
    height={BackgroundHeight.LARGE}
    picture={<Image src={logo} width={80} height={70} align="ALIGNED_CENTER" />}
    text={t('modules.gigaGift.gigaGiftTemplate.heroText')}
  >
    {children}
  </HeroCards>
);
