/*
 * Draws up to two buttons, each of which sends a click tag and then opens a web page about the
 * contract. `isElligibleToFiber` changes the wording and the tag of the first button, but not its
 * page. The component observes `userRight` in the store, so the first button comes or goes with it
 * while the second stays.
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

interface ButtonListKuboProps {
  contractId: Maybe<string>;
  typeLine: LineKind;
  isElligibleToFiber: boolean;
}

const pageParams = getMyLinesPageParams('Detail_ligne');

/** What can be done about a plain box: anybody may say that they move, not everybody may change its offer. */
export const ButtonListKubo = observer(function ButtonListKubo(props: ButtonListKuboProps) {
  const { contractId, typeLine, isElligibleToFiber } = props;
  const { lineSelectoreStore } = useStores();
  const openPage = useWebView();
  const tagClick = useClickTag(pageParams);
  const id = contractId ?? '';
  // Serves both as the button's label and as the title of the page it opens.
  const change = t(`modules.myLines.offer.cta.${isElligibleToFiber ? 'switchToFiber' : 'changePackage'}`);
  const move = t('modules.myLines.offer.cta.declareMyMove');

  // With `isElligibleToFiber` true, the label is `switchToFiber` and the tag `Passer_a_la_fibre`;
  // otherwise they are `changePackage` and `Changer_offre_fibre`.
  function changePackage() {
    tagClick({
      categorieclic: 'Mes_lignes_offre',
      nomclic: isElligibleToFiber ? 'Passer_a_la_fibre' : 'Changer_offre_fibre',
    });
    void openPage({ params: { title: change, uriKey: 'changePackageBox', uriParams: { id } }, pageParams });
  }

  function declareMove() {
    tagClick({
      categorieclic: 'Mes_lignes_offre',
      nomclic: `Declarer_mon_demenagement_${getTypeLineForTracking(typeLine)}`,
    });
    // This page is given the id as `contractId`, whereas `changePackageBox` gets it as `id`.
    const uriParams = { contractId: id };
    void openPage({ params: { title: move, uriKey: 'changeInstallAdress', uriParams }, pageParams });
  }

  return (
    <>
      {lineSelectoreStore.userRight !== UserRight.RESTRICTED && (
        <Button variant="CONVERSION" onClick={changePackage}>
          {change}
        </Button>
      )}
      <Button variant="SECONDARY" onClick={declareMove}>
        {move}
      </Button>
    </>
  );
});
