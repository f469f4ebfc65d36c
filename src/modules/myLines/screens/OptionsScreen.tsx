/*
 * Draws the options of the line on view and suggests others. The component asks for two details of
 * the line, then reads whatever myLinesStore knows and redraws as answers arrive, since it
 * observes the store. While the lines themselves load, one skeleton takes the place of the whole
 * content. After that the held options and the suggestions each have their own waiting and failure
 * states, so a slow or lost answer in one part leaves the other readable.
 */
import { observer } from 'mobx-react-lite';

import { CustomSection } from '@/components/layout/CustomSection';
import { Screen } from '@/components/screen/Screen';
import { useStores } from '@/core/stores';
import { Spacer, SpacerSize, TesseraColor, Title, TitleLevels } from '@/design/app';
import { SkeletonBoxes } from '@/design/components/SkeletonBoxes';
import { useScrollTop } from '@/screenHelpers/screen/useScrollTop';
import { usePageTag } from '@/screenHelpers/tags/usePageTag';

import { EnrichOffer } from '../components/EnrichOffer';
import { LinesError } from '../components/LinesError';
import { OfferSkeleton } from '../components/OfferSkeleton';
import { OptionRecommandations } from '../components/OptionRecommandations';
import { OptionsItems } from '../components/OptionsItems';
import { hasLostOptions, hasLostSuggestions } from '../losses';
import { useLineDetails } from '../useLineDetails';
import { t } from '../wording.fr';

/**
 * Stands outside the component, so usePageTag gets the same object at every render.
 */
const page = { page: 'Detail_options', parcours: 'Souscription_option', univers: 'Offre' };

/** The options of the line that the customer looks at, and those that it could have. */
export const OptionsScreen = observer(function OptionsScreen() {
  // The first detail gives partners' services their names and prices, the second gives the
  // suggestions. Without the first, allSubscribedContract leaves out the held partner services,
  // because it drops those that it can't find in the catalogue.
  useLineDetails(['subscribedPartenairesProducts', 'recommandedOptions']);
  const { myLinesStore } = useStores();
  // These are read during render, which is how MobX learns what this screen depends on.
  const { allSubscribedContract, currentContract, heldServices, isAwaited, isLoading } = myLinesStore;
  // The catalogue names the partners' services.
  const areNamesAwaited = heldServices.length > 0 && isAwaited('subscribedPartenairesProducts');
  // A line that isn't among the person's still yields a contract object here, with an undefined id
  // and no options, so taking it apart doesn't fail.
  const { id, recommandedOptions, typeLine } = currentContract;
  // The same options may have been loaded again under the reader's eyes.
  const scrollView = useScrollTop([id, allSubscribedContract.map(({ idOffer }) => idOffer).join()]);

  usePageTag(page, 'focus');

  // Boxes stand in for the held options only while the list would be empty: a line with two
  // options of its own and one unnamed partner service shows the two at once. A line that holds no
  // partner service doesn't wait for the catalogue at all.
  return (
    <Screen
      header="page"
      title={t('modules.myLines.options.myOptionsTitle')}
      scroll={{ ref: scrollView }}
      padded={false}
      footer={<EnrichOffer contractId={id} typeLine={typeLine} />}
    >
      {isLoading ? (
        <OfferSkeleton />
      ) : (
        <>
          <CustomSection backgroundColor={TesseraColor.NEUTRAL_FADE} paddingless={['TOP']}>
            <Title level={TitleLevels.FOUR}>{t('modules.myLines.options.myOptionsSubtitle')}</Title>
            <Spacer size={SpacerSize.THREE} />
            {areNamesAwaited && allSubscribedContract.length === 0 ? (
              <SkeletonBoxes heights={[110]} />
            ) : (
              <OptionsItems
                contract={currentContract}
                contractOptions={allSubscribedContract}
                hasLostOptions={hasLostOptions(myLinesStore) || myLinesStore.isError}
              />
            )}
          </CustomSection>
          {hasLostSuggestions(myLinesStore) && (
            <CustomSection backgroundColor={TesseraColor.NEUTRAL_FADE} paddingless={['TOP']}>
              <LinesError title={t('modules.myLines.options.optionRecommandations.error')} />
            </CustomSection>
          )}
          {myLinesStore.isAwaited('recommandedOptions') && (
            <CustomSection backgroundColor={TesseraColor.NEUTRAL_FADE} paddingless={['TOP']}>
              <SkeletonBoxes heights={[20, 230]} />
            </CustomSection>
          )}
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
    </Screen>
  );
});
