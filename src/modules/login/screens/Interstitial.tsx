import { observer } from 'mobx-react-lite';

import { Divider, Spacer, SpacerSize } from '@/design/app';

import { ConnectionButton } from '../components/ConnectionButton';
import { HeaderInterstitial } from '../components/HeaderInterstitial';
import { HelpSectionInterstitial } from '../components/HelpSectionInterstitial';
import { LegalNoticesInterstitial } from '../components/LegalNoticesInterstitial';
import { PasswordNavigationButton } from '../components/PasswordNavigationButton';
import { ShopVisitInterstitial } from '../components/ShopVisitInterstitial';
import { WelcomeLayout } from '../components/WelcomeLayout';
import { t } from '../wording.fr';

/** The home of everyone who is not signed in. */
export const Interstitial = observer(function Interstitial() {
  return (
    <WelcomeLayout footer={<LegalNoticesInterstitial />}>
      <HeaderInterstitial />
      <Spacer size={SpacerSize.FIVE} />
      <ConnectionButton />
      <Spacer size={SpacerSize.FOUR} />
      <Divider content={t('modules.connection.loginDivider')} color="STROKE" />
      <Spacer size={SpacerSize.FOUR} />
      <PasswordNavigationButton />
      <Spacer size={SpacerSize.FIVE} />
      <Divider marginless />
      <HelpSectionInterstitial />
      <Divider marginless />
      <ShopVisitInterstitial />
    </WelcomeLayout>
  );
});
