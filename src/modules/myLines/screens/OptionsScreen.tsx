import { observer } from 'mobx-react-lite';

import { CustomSection } from '@/components/layout/CustomSection';
import { GreyBackground } from '@/components/layout/GreyBackground';
import { GreyPageHeader } from '@/components/headers/GreyPageHeader';
import { getConfigParameter } from '@/core/config/appConfig';
import { useStores } from '@/core/stores';
import { TagCoType } from '@/core/tags/enums';
import { ScrollView, Spacer, SpacerSize, TesseraColor, Title, TitleLevels } from '@/design/app';
import { useFocusEffect } from '@/screenHelpers/screen/useFocusEffect';
import { useScrollTop } from '@/screenHelpers/screen/useScrollTop';
import { useTags } from '@/screenHelpers/tags/useTags';

import { EnrichOffer } from '../components/EnrichOffer';
import { OfferSkeleton } from '../components/OfferSkeleton';
import { OptionRecommandations } from '../components/OptionRecommandations';
import { OptionsItems } from '../components/OptionsItems';
import { useLineDetails } from '../useLineDetails';
import { t } from '../wording.fr';

const page = { page: 'Detail_options', parcours: 'Souscription_option', univers: 'Offre' };

/** The options of the line that the customer looks at, and those that it could have. */
export const OptionsScreen = observer(function OptionsScreen() {
  useLineDetails();
  const { sendTags } = useTags();
  const { allSubscribedContract, currentContract, isLoading } = useStores().myLinesStore;
  const { id, recommandedOptions, typeLine } = currentContract;
  // The same options may have been loaded again under the reader's eyes.
  const scrollView = useScrollTop([id, allSubscribedContract.map(({ idOffer }) => idOffer).join()]);

  useFocusEffect((isFocused) => {
    if (isFocused) void sendTags(TagCoType.PAGE, page);
  }, []);

  return (
    <GreyBackground safeBottom>
      <GreyPageHeader title={t('modules.myLines.options.myOptionsTitle')} />
      <ScrollView ref={scrollView} bounce={getConfigParameter('scrollview_bounce') ?? false}>
        {isLoading ? (
          <OfferSkeleton />
        ) : (
          <>
            <CustomSection backgroundColor={TesseraColor.NEUTRAL_FADE} paddingless={['TOP']}>
              <Title level={TitleLevels.FOUR}>{t('modules.myLines.options.myOptionsSubtitle')}</Title>
              <Spacer size={SpacerSize.THREE} />
              <OptionsItems contract={currentContract} contractOptions={allSubscribedContract} />
            </CustomSection>
            {currentContract.hasRecommandedOptions && (
              <CustomSection backgroundColor={TesseraColor.NEUTRAL_FADE} paddingless={['TOP']}>
                <OptionRecommandations
                  contractId={id}
                  recommandedOptions={recommandedOptions}
                  typeLine={typeLine}
                />
              </CustomSection>
            )}
          </>
        )}
      </ScrollView>
      <CustomSection backgroundColor={TesseraColor.NEUTRAL_FADE}>
        <EnrichOffer contractId={id} typeLine={typeLine} />
      </CustomSection>
    </GreyBackground>
  );
});
