/*
 * Shows a contract's benefits in a slider and, when `hasMoreBonus` is set, a link to get more. A
 * slide and the link each open a web page under the same title and page parameters, but only the
 * link sends a click tag from here. A contract without benefits draws nothing, the link included.
 */
import { View } from 'react-native';

import { getTypeLineForTracking } from '@/core/wording/lineTypeWords';
import { Link, Slider, Title, TitleLevels } from '@/design/app';
import { useClickTag } from '@/screenHelpers/tags/useClickTag';
import { useWebView } from '@/screenHelpers/webPages/useWebView';

import { getMyLinesPageParams } from '../helpers/tags';
import type { Contract } from '../models/Contract';
import type { BonusEntry } from '../types';
import { t } from '../wording.fr';
import { BenefitSlide } from './BenefitSlide';
import { cardStyles } from './cardStyles';

const texts = 'modules.myLines.benefits';
const pageParams = getMyLinesPageParams('Detail_equipement');

/** What a line gets for nothing, and the way to more of it. */
export function Benefits({ contract }: { contract: Contract }) {
  // Hooks stay above the early return: React needs the same ones in the same order at each render,
  // even when the list goes from empty to filled.
  const openPage = useWebView();
  const tagClick = useClickTag(pageParams);
  const { bonusAndBenefits, hasMoreBonus, id, isKubo, typeLine } = contract;
  if (bonusAndBenefits.length === 0) return null;
  const title = t(`${texts}.bonusWebviewTitle`);

  function open({ idOffre, uriKey }: BonusEntry) {
    if (!id) return;
    const uriParams = { contractId: id, id, n_offre: idOffre ?? '' };
    void openPage({ params: { title, uriKey, uriParams }, pageParams });
  }

  function addMore() {
    tagClick({
      categorieclic: 'Mes_lignes_offre',
      nomclic: `Ajouter_plus_de_bonus_${getTypeLineForTracking(typeLine)}`,
    });
    if (!id) return;
    // A Kubo line gets its own page, which takes the id as `id`; the other lines' page takes it as
    // `contractId`.
    void openPage({
      params: isKubo
        ? { title, uriKey: 'faiBonus', uriParams: { id } }
        : { title, uriKey: 'go2bonus', uriParams: { contractId: id } },
      pageParams,
    });
  }

  // The slider's key is the contract's id, so another line mounts a new slider instead of keeping
  // the old one's state. Slide keys add the index, so that an `idOffre` of 12 found twice, at 0
  // and 1, gives 120 and 121.
  return (
    <View style={cardStyles.spread}>
      <Title level={TitleLevels.FOUR}>{t(`${texts}.title`)}</Title>
      <Slider key={id} showNextSlide>
        {bonusAndBenefits.map((benefit, index) => (
          <BenefitSlide key={`${benefit.idOffre}${index}`} benefit={benefit} onClick={() => open(benefit)} />
        ))}
      </Slider>
      {hasMoreBonus && <Link onClick={addMore}>{t(`${texts}.addMoreBonusButtonTitle`)}</Link>}
    </View>
  );
}
