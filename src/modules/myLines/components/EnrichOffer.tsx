/*
 * Draws a button that sends a click tag and then opens the page of options which `allOptionsPage`
 * gives for the line. The user's right changes only the button's wording: the tag and the page are
 * the same for a restricted user. Being an observer, the button changes its wording when the right
 * changes in the store.
 */
import { observer } from 'mobx-react-lite';

import type { LineKind } from '@/core/enums';
import { useStores } from '@/core/stores';
import type { Maybe } from '@/core/types/Answered';
import { UserRight } from '@/core/UserRight';
import { getTypeLineForTracking } from '@/core/wording/lineTypeWords';
import { Button } from '@/design/app';
import { useClickTag } from '@/screenHelpers/tags/useClickTag';
import { useWebView } from '@/screenHelpers/webPages/useWebView';

import { getMyLinesPageParams } from '../helpers/tags';
import { t } from '../wording.fr';
import { allOptionsPage } from './allOptionsPage';

const texts = 'modules.myLines.options.enrichOffer';
const pageParams = getMyLinesPageParams('Detail_options');

interface EnrichOfferProps {
  contractId?: Maybe<string>;
  typeLine: LineKind;
}

/** Leads to every option that a line can have. Somebody who may add none can still look at them. */
export const EnrichOffer = observer(function EnrichOffer({ contractId, typeLine }: EnrichOfferProps) {
  // Picks between the `ctaRestricted` and `cta` texts, and blocks nothing.
  const isRestricted = useStores().lineSelectoreStore.userRight === UserRight.RESTRICTED;
  const openPage = useWebView();
  const tagClick = useClickTag(pageParams);

  function open() {
    tagClick({
      categorieclic: 'Mes_lignes_options',
      nomclic: `Enrichir_mon_offre_${getTypeLineForTracking(typeLine)}`,
    });
    void openPage({ params: allOptionsPage(typeLine, contractId, t(`${texts}.titleWebview`)), pageParams });
  }

  return (
    <Button variant="CONVERSION" onClick={open}>
      {t(`${texts}.${isRestricted ? 'ctaRestricted' : 'cta'}`)}
    </Button>
  );
});
