/*
 * Draws the equipment page of the current line: it asks for the line's details, gathers what the
 * stores know into one `facts` object and lets the `equipmentSections` table decide from it which
 * cards appear. The line type also sets the title and the page name of the tag. `LoadSwitch`
 * stands around the sections for loading and failure, and its retry reloads the lines with the
 * same stores and graph client. The component observes the stores, so a new answer rebuilds the
 * facts.
 */
import { observer } from 'mobx-react-lite';

import { useInView } from '@/components/inView/InViewProvider';
import { drawSections } from '@/components/layout/sections';
import { LoadSwitch } from '@/components/screen/LoadSwitch';
import { Screen } from '@/components/screen/Screen';
import { TypeLine } from '@/core/enums';
import type { LineKind } from '@/core/enums';
import { useProvidedGraphClient } from '@/core/gateway/GraphClientProvider';
import { useStores } from '@/core/stores';
import { UserRight } from '@/core/UserRight';
import { objectToString } from '@/core/utils/tags';
import { useFlag } from '@/screenHelpers/config/useFlag';
import { useScrollTop } from '@/screenHelpers/screen/useScrollTop';
import { usePageTag } from '@/screenHelpers/tags/usePageTag';

import { OfferSkeleton } from '../components/OfferSkeleton';
import { reloadLines } from '../reloadLines';
import { useLineDetails } from '../useLineDetails';
import { equipmentSections } from './equipmentSections';
import { resselTagList } from './tags';
import { text } from './wording.fr';

const phone = { title: 'titleMobile', page: 'Equipement_mon_telephone' };

/**
 * The `Record` type makes a line type without a row fail to compile. Both home boxes on 4G and 5G
 * share a title, and only the page name tells them apart in the tags.
 */
const devices: Record<LineKind, typeof phone> = {
  [TypeLine.MOBILE]: phone,
  [TypeLine.FIXE]: { title: 'titleKubo', page: 'Equipement_ma_box' },
  [TypeLine.CLE4G]: { title: 'titleKey4G', page: 'Equipement_ma_cle_4g' },
  [TypeLine.KUBO4G]: { title: 'titlebox4G', page: 'Equipement_ma_box_4G' },
  [TypeLine.KUBO5G]: { title: 'titlebox4G', page: 'Equipement_ma_box_5G' },
  [TypeLine.CLE5G]: phone,
  [TypeLine.MOBILE_DATA_FIXE]: phone,
  [TypeLine.NONE]: phone,
};

const getPageParamForType = (typeLine: LineKind) => devices[typeLine].page;

/** The phone, box or key of the current line, and the services that go with it. */
export const EquipmentScreen = observer(function EquipmentScreen() {
  // The two details asked for here feed the row of suggested phones and the box cards; `detail`
  // reads their state for the facts below.
  useLineDetails(['recommendedTerminals', 'products']);
  const stores = useStores();
  const client = useProvidedGraphClient();
  const { checkAllInView } = useInView();
  const { isOmbrelEnabled, isResellMobileEnabled } = useFlag('ENABLE_OMBREL', 'ENABLE_RESELL_MOBILE');
  const { currentContract, detail, equipment, isError, isLoading } = stores.myLinesStore;
  const { typeLine } = equipment;
  const scrollView = useScrollTop([currentContract.id]);

  const pageParams = { page: getPageParamForType(typeLine), parcours: 'Equipement_hub', univers: 'Offre' };
  // The resale flag picks the test group in the page tag. A mobile line with the flag on gives
  // `[typeline=Mobile][abTest=Reprise_avec_prix]`.
  const abTest = isResellMobileEnabled ? resselTagList.PRICE : resselTagList.WITHOUT_PRICE;
  usePageTag({ ...pageParams, pageVariante: objectToString({ typeline: typeLine, abTest }) }, 'focus');

  // A section's `when` and `draw` get their knowledge of the line from this object, so a new need
  // has to be added both here and in `EquipmentFacts`.
  const facts = {
    contractId: currentContract.id,
    equipment,
    typeLine,
    isHolder: stores.lineSelectoreStore.clientCategory === UserRight.HOLDER,
    products: detail('products'),
    havePhonesFailed: detail('recommendedTerminals').hasFailed,
    isOmbrelEnabled,
    pageParams,
  };

  // Loading counts as empty whatever the error state, and the page loses its padding meanwhile.
  // Afterwards a failure counts as empty when there is no contract id; with an id, `hasFailed` is
  // set but `isEmpty` isn't.
  return (
    <Screen
      header="page"
      title={text(devices[typeLine].title)}
      scroll={{ ref: scrollView, onLayout: checkAllInView, onScroll: checkAllInView }}
      padded={!isLoading}
    >
      <LoadSwitch
        hasFailed={isError}
        isLoading={isLoading}
        isEmpty={isLoading || (isError && !currentContract.id)}
        skeleton={<OfferSkeleton />}
        onRetry={() => reloadLines(stores, client)}
      >
        {drawSections(equipmentSections, facts)}
      </LoadSwitch>
    </Screen>
  );
});
