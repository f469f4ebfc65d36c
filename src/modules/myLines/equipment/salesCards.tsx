/*
 * Shows three cards that lead from a line's equipment to web pages: accessories, an estimate for
 * the current phone, and a phone bought outside a renewal. Each handler records the click first
 * and then opens the page, without waiting for the promise that openPage returns. The accessories
 * are opened by the key of their address, while the other two cards resolve theirs with getUrl at
 * the moment of the press. Texts come from the equipment wording, some under keys put together
 * from the kind of line.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { getUrl } from '@/core/config/urls';
import { TypeLine } from '@/core/enums';
import type { LineKind } from '@/core/enums';
import { isIOS } from '@/core/utils/device';
import { formatAmount } from '@/core/utils/money';
import { getTypeLineForTracking } from '@/core/wording/lineTypeWords';
import {
  Box,
  BoxContent,
  Button,
  Icon,
  IconColor,
  IconName,
  IconSize,
  SpacerSize,
  Text,
  Title,
} from '@/design/app';
import { useFlag } from '@/screenHelpers/config/useFlag';
import { useClickTag } from '@/screenHelpers/tags/useClickTag';
import { useWebView } from '@/screenHelpers/webPages/useWebView';

import { cardStyles } from '../components/cardStyles';
import { getMyLinesPageParams } from '../helpers/tags';
import type { Equipment } from '../models/Equipment';
import { Beside, CardLink, CardName } from './pieces';
import { detailPage, equipmentClicks } from './tags';
import { text } from './wording.fr';

/**
 * Only a FIXE line gets the home texts and the hotspot icon; every other kind of line falls into
 * the mobile branch.
 */
export function AllInAccessory({ typeLine }: { typeLine: LineKind }) {
  const tagClick = useClickTag(detailPage);
  const openPage = useWebView();
  const isBox = typeLine === TypeLine.FIXE;
  const kind = isBox ? 'kubo' : 'mobile';

  function open() {
    // The name ends in the statistics' own word for the line, not in the kind used for the texts.
    const nomclic = `Ajouter_des_equipements_pour_${getTypeLineForTracking(typeLine)}`;
    tagClick({ categorieclic: equipmentClicks, nomclic });
    const title = text('allInAccessory.webviewTitle');
    // Handing over the page parameters lets the equipment page be counted again when the web page
    // closes.
    void openPage({ params: { title, uriKey: 'accessories' }, pageParams: detailPage });
  }

  const icon = isBox ? IconName.HOTSPOT : IconName.HEADPHONES;
  return (
    <Box chevron={false} onClick={open}>
      <BoxContent>
        <Beside before={<Icon name={icon} color={IconColor.MAIN} size={IconSize.LARGE} />}>
          <CardName>{text('allInAccessory.title')}</CardName>
          <Text level="TWO">{text(`allInAccessory.${kind}.subtitle`)}</Text>
          <CardLink>{text(`allInAccessory.${kind}.linkTitle`)}</CardLink>
        </Beside>
      </BoxContent>
    </Box>
  );
}

/** In euros, where no partner names a price. */
const usualResellPrice = 400;

interface ResellMobileProps {
  equipment: Equipment | undefined;
  /**
   * In euros; zero or less stands for no known price.
   */
  maxResellPrice: number;
}

/**
 * The whole box and its button share one handler, so both record the same click and open the same
 * page. The observer redraws the card when an observable value read during rendering changes.
 */
export const ResellMobile = observer(function ResellMobile({ equipment, maxResellPrice }: ResellMobileProps) {
  const { isResellMobileEnabled } = useFlag('ENABLE_RESELL_MOBILE');
  const tagClick = useClickTag();
  const openPage = useWebView();

  function estimate() {
    // The blank is in the name that the statistics know.
    tagClick({ categorieclic: 'Estimation_mobile', nomclic: 'Je_fais estimer_mon_mobile' });
    const uri = getUrl({ key: 'recycleMobile' }).url;
    void openPage({ params: { title: text('resellMobileWebviewTitle'), uri } });
  }

  // With the flag on, the text names a sum: a maximum of 250 is shown as 250, while 0 gives way to
  // the usual 400. With the flag off, no sum is mentioned and the price is not used.
  const offer = isResellMobileEnabled
    ? text('resellMobileText-v1', {
        deviceFullModel: equipment?.deviceFullModel ?? '',
        estimatedResellPrice: formatAmount(maxResellPrice > 0 ? maxResellPrice : usualResellPrice),
      })
    : text('resellMobileText-v2');
  return (
    <Box role="link" chevron={false} onClick={estimate}>
      <BoxContent style={cardStyles.apart}>
        <Beside before={<Icon name={IconName.MOBILE_EURO} size={IconSize.LARGE} />}>
          <CardName>{text('resellMobileTitle')}</CardName>
          <Text level="TWO">{offer}</Text>
          <Text level="TWO">{text('resellMobileText-ready')}</Text>
        </Beside>
        <Button variant="SECONDARY" onClick={estimate}>
          {text('resellMobileCta')}
        </Button>
      </BoxContent>
    </Box>
  );
});

/** Offers a phone at its full price to a holder who can't renew theirs. */
export function ChangePhone() {
  // These clicks are counted under the line's detail page, unlike those of the accessories, which
  // belong to the equipment page.
  const tagClick = useClickTag(getMyLinesPageParams('Detail_ligne'));
  const openPage = useWebView();

  function open() {
    tagClick({ categorieclic: 'Non_eligible_renouvellement_telephone', nomclic: 'Changer_de_telephone' });
    // The platform decides the address only; the click bears the same name on both.
    const uri = getUrl({ key: isIOS ? 'changePhoneIos' : 'changePhoneAndroid' }).url;
    void openPage({ params: { title: text('changeMobile.titleWebview'), uri } });
  }

  return (
    <Box>
      <BoxContent style={cardStyles.spread}>
        <Title level="FIVE">{text('changeMobile.title')}</Title>
        <Text level="TWO">{text('changeMobile.description')}</Text>
        <View style={styles.action}>
          <Button variant="CONVERSION" onClick={open}>
            {text('changeMobile.cta')}
          </Button>
        </View>
      </BoxContent>
    </Box>
  );
}

/**
 * Standing below the components does no harm, as they read it only when they render, after the
 * module has loaded.
 */
const styles = StyleSheet.create({ action: { marginTop: SpacerSize.TWO } });
