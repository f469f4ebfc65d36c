import { observer } from 'mobx-react-lite';

import { useAppFlow } from '@/core/appFlow/useAppFlow';
import { useStores } from '@/core/stores';
import { Divider, Spacer, SpacerSize } from '@/design/app';
import { RGPDModal } from '@/modules/tagCommanderPrivacy';
import { lazyScreen } from '@/navigation/routes';
import { useRouteParams } from '@/navigation/useRouteParams';

import { ConnectionButton } from '../components/ConnectionButton';
import { HeaderInterstitial } from '../components/HeaderInterstitial';
import { HelpSectionInterstitial } from '../components/HelpSectionInterstitial';
import { LegalNoticesInterstitial } from '../components/LegalNoticesInterstitial';
import { PasswordNavigationButton } from '../components/PasswordNavigationButton';
import { ShopVisitInterstitial } from '../components/ShopVisitInterstitial';
import { WelcomeLayout } from '../components/WelcomeLayout';
import { useConnection } from '../helpers/useConnection';
import { useRedirectInAppBrowser } from '../helpers/useRedirectInAppBrowser';
import { t } from '../wording.fr';

const BioFirstLoginModal = lazyScreen(
  async () => (await import('../components/BioFirstLoginModal')).BioFirstLoginModal,
  null,
);

/** The home of everyone who is not signed in. */
export const Interstitial = observer(function Interstitial() {
  const { authStore } = useStores();
  const { isAuthent } = useAppFlow();
  const { openModal, setOpenModal, goToPwdForgotten, ...signIn } =
    useConnection(useRouteParams<'Interstitial'>());
  useRedirectInAppBrowser();
  return (
    <>
      <RGPDModal />
      {isAuthent && (
        <BioFirstLoginModal
          login={authStore.login}
          openModal={openModal}
          onClose={() => setOpenModal(false)}
        />
      )}
      <WelcomeLayout footer={<LegalNoticesInterstitial />}>
        <HeaderInterstitial />
        <Spacer size={SpacerSize.FIVE} />
        <ConnectionButton {...signIn} />
        <Spacer size={SpacerSize.FOUR} />
        <Divider content={t('modules.connection.loginDivider')} color="STROKE" />
        <Spacer size={SpacerSize.FOUR} />
        <PasswordNavigationButton goToPwdForgotten={goToPwdForgotten} />
        <Spacer size={SpacerSize.FIVE} />
        <Divider marginless />
        <HelpSectionInterstitial />
        <Divider marginless />
        <ShopVisitInterstitial />
      </WelcomeLayout>
    </>
  );
});
