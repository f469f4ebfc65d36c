import { observer } from 'mobx-react-lite';

import { BackgroundHeight } from '@/components/layout/BackgroundHeight';
import { HeroCards } from '@/components/layout/HeroCards';
import { Screen } from '@/components/screen/Screen';
import { useStores } from '@/core/stores';
import { Box, BoxContent, Button, IconName, Text, Title } from '@/design/app';
import { navigate } from '@/navigation/navigate';
import { BottomTapScreens } from '@/navigation/routeNames';
import { useRouteParams } from '@/navigation/useRouteParams';
import { share } from '@/platform/share';
import { useBackKey } from '@/screenHelpers/screen/useBackKey';
import { useClickTag } from '@/screenHelpers/tags/useClickTag';
import { usePageTag } from '@/screenHelpers/tags/usePageTag';

import { getAssociationsList } from '../associations';
import { AssociationLogos } from '../components/AssociationLogos';
import { GigaDonEndFaq } from '../components/GiftFaq';
import { stack } from '../components/styles';
import { associationIdsOf, formatVolume, getEndDateContracts } from '../rules';
import { giftPage, variantOf } from '../tags';
import { t } from '../wording.fr';

const texts = 'modules.gigaDon.gigaGiftEnd';

const goHome = () => navigate(BottomTapScreens.HOME_SCREEN);

const Heading = ({ name }: { name: string }) => (
  <Text typo="has-text-weight-semibold">{t(`${texts}.werecapBlock.${name}`)}</Text>
);

/** What the operator has confirmed. */
const GigaDonEndRecap = observer(function GigaDonEndRecap({ givenVolume }: { givenVolume: number }) {
  const given = useStores().gigaDonStore.sending.about?.contracts ?? [];
  const date = getEndDateContracts(given);
  return (
    <Box>
      <BoxContent style={stack.close}>
        <Title level="THREE" typo="has-text-centered">
          {t(`${texts}.werecapBlock.title`)}
        </Title>
        <Heading name="total" />
        <Text>{t(`${texts}.werecapBlock.go`, { giga: formatVolume(givenVolume) })}</Text>
        <Heading name="theAssociation" />
        <AssociationLogos associations={getAssociationsList(associationIdsOf(given))} />
        {!!date && (
          <>
            <Heading name="nextDonation" />
            <Text>{t(`${texts}.werecapBlock.nextDonationDate`, { date })}</Text>
          </>
        )}
      </BoxContent>
    </Box>
  );
});

function GigaDonEndCta() {
  const { kaleon } = useStores();
  const tagClick = useClickTag();

  async function onShare(message: string) {
    await share.text(message).catch((error: unknown) => kaleon.traceError(error, 'GigaDonEndCta: onShare'));
    tagClick({ categorieclic: 'Dons_de_gigas', nomclic: 'Partager_sur_les_reseaux_sociaux' });
  }

  return (
    <>
      <Button variant="PRIMARY" onClick={() => void onShare(t(`${texts}.shareBlock.message`))}>
        {t(`${texts}.shareBlock.title`)}
      </Button>
      <Button variant="SECONDARY" onClick={goHome}>
        {t(`${texts}.ctaBack`)}
      </Button>
    </>
  );
}

/** Confirms a gift. No way leads back to its steps. */
export const GigaDonEndScreen = observer(function GigaDonEndScreen() {
  const { hasVolumeToDistribute } = useStores().gigaDonStore;
  const { givenVolume = 0 } = useRouteParams<'GigaDonEndScreen'>() ?? {};
  const pageVariante = variantOf(hasVolumeToDistribute);
  usePageTag({ ...giftPage('Don_giga_confirmation', 'Confirmation'), pageVariante }, 'focus');
  useBackKey(goHome);
  return (
    <Screen title={t('modules.gigaDon.title')} onBack={null} padded={false}>
      <HeroCards
        isSpoken
        height={BackgroundHeight.SMALL}
        iconName={IconName.SMILE}
        title={t(`${texts}.messageBlock.title`)}
        text={t(`${texts}.messageBlock.description`)}
      >
        <GigaDonEndRecap givenVolume={givenVolume} />
        <GigaDonEndCta />
        <GigaDonEndFaq />
      </HeroCards>
    </Screen>
  );
});
