import { observer } from 'mobx-react-lite';

import type { LineKind } from '@/core/enums';
import { useStores } from '@/core/stores';
import type { Maybe } from '@/core/types/Answered';
import { UserRight } from '@/core/UserRight';
import { isBox } from '@/core/utils/lineTypes';
import { getTypeLineForTracking } from '@/core/wording/lineTypeWords';
import { useFlag } from '@/screenHelpers/config/useFlag';
import { useClickTag } from '@/screenHelpers/tags/useClickTag';
import { useWebView } from '@/screenHelpers/webPages/useWebView';

import { getMyLinesPageParams } from '../helpers/tags';
import { t } from '../wording.fr';
import { LeadingBox } from './LeadingBox';

const texts = 'modules.myLines.offer.manageLine';
const pageParams = getMyLinesPageParams('Detail_ligne');

interface NoMoreNeedingLineProps {
  typeLine: LineKind;
  contractId: Maybe<string>;
}

/** Where the holder of a line can suspend or cancel it. */
export const NoMoreNeedingLine = observer(function NoMoreNeedingLine(props: NoMoreNeedingLineProps) {
  const { typeLine, contractId } = props;
  const { lineSelectoreStore, myLinesStore } = useStores();
  const { isPtoEnabled } = useFlag('ENABLE_PTO');
  const openPage = useWebView();
  const tagClick = useClickTag(pageParams);
  if (lineSelectoreStore.userRight !== UserRight.HOLDER) return null;

  // Whoever leaves the fibre leaves its socket behind.
  const hasSocket = isPtoEnabled && myLinesStore.hasFibre && isBox(lineSelectoreStore.currentContract);

  function open() {
    tagClick({
      categorieclic: 'Mes_lignes_offre',
      nomclic: `Plus_besoin_de_ma_ligne_${getTypeLineForTracking(typeLine)}`,
    });
    const title = t(`${texts}.suspendWebviewTitle`);
    const uriParams = { id: contractId ?? '' };
    void openPage({ params: { title, uriKey: 'noNeedLine', uriParams }, pageParams });
  }

  return (
    <LeadingBox
      title={t(`${texts}.noNeedLine`)}
      text={t(`${texts}.${hasSocket ? 'suspendWithPTO' : 'suspend'}`)}
      onClick={open}
    />
  );
});
