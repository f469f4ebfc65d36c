/*
 * Draws a button, with space above it, that sends a click tag and then opens the page which
 * `allOptionsPage` gives for the line type and the contract. `EnrichOffer` relies on the same
 * helper but keeps its button for a restricted user, whereas here the button and its space both
 * go. The right is observed, so the button follows a change in the store.
 */
import { observer } from 'mobx-react-lite';

import type { LineKind } from '@/core/enums';
import { useStores } from '@/core/stores';
import { UserRight } from '@/core/UserRight';
import { getTypeLineForTracking } from '@/core/wording/lineTypeWords';
import { Button, Spacer, SpacerSize } from '@/design/app';
import { useClickTag } from '@/screenHelpers/tags/useClickTag';
import { useWebView } from '@/screenHelpers/webPages/useWebView';

import { getMyLinesPageParams } from '../helpers/tags';
import { t } from '../wording.fr';
import { allOptionsPage } from './allOptionsPage';

const pageParams = getMyLinesPageParams('Details_de_mon_offre');

interface ButtonWantMoreOptionsProps {
  idContract: string;
  typeLine: LineKind;
}

/** Ends what a plan brings: more can be added to it. */
export const ButtonWantMoreOptions = observer(function ButtonWantMoreOptions(
  props: ButtonWantMoreOptionsProps,
) {
  const { idContract, typeLine } = props;
  const { lineSelectoreStore } = useStores();
  const openPage = useWebView();
  const tagClick = useClickTag(pageParams);
  // Placed after the hooks, since React needs them to run at each render.
  if (lineSelectoreStore.userRight === UserRight.RESTRICTED) return null;

  // One text for the button and for the title of the page.
  const title = t('modules.myLines.mobileDetailsPackage.wantMoreOptions.title');

  function open() {
    tagClick({
      categorieclic: 'Mes_lignes_offre',
      nomclic: `Besoin_de_plus_d'options_${getTypeLineForTracking(typeLine)}`,
    });
    void openPage({ params: allOptionsPage(typeLine, idContract, title), pageParams });
  }

  return (
    <>
      <Spacer size={SpacerSize.FOUR} />
      <Button variant="PRIMARY" onClick={open}>
        {title}
      </Button>
    </>
  );
});
