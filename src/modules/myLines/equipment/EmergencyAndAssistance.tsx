/*
 * Draws the help card of the equipment page and, below it, an entry to the repair page that
 * appears for a mobile line alone. The device behind the line type picks the wording, while the
 * line type itself picks the click tag and the destination. A press is tagged first; a mobile line
 * then goes to an assistance topic inside the app, and the other lines open a web page.
 */
import { observer } from 'mobx-react-lite';

import { TypeLine } from '@/core/enums';
import type { LineKind } from '@/core/enums';
import { useStores } from '@/core/stores';
import type { Maybe } from '@/core/types/Answered';
import { deviceOf, isKey4GOrBox4G } from '@/core/utils/lineTypes';
import type { LineDevice } from '@/core/utils/lineTypes';
import { Box, BoxContent, Button, Icon, IconColor, IconName, IconSize, Text, Title } from '@/design/app';
import { assistanceNavigationScreenList, getTypeLinesData } from '@/modules/assistance';
import { navigate } from '@/navigation/navigate';
import { useClickTag } from '@/screenHelpers/tags/useClickTag';
import { useGoToWebView } from '@/screenHelpers/webPages/useGoToWebView';

import { cardStyles } from '../components/cardStyles';
import { Beside, EntryBox } from './pieces';
import { detailPage, equipmentClicks } from './tags';
import { text } from './wording.fr';

const helpText = (name: string) => text(`emergencyAndAssistance.${name}`);

const mobileHelp = { description: 'mobile', pageTitle: 'title', button: 'mobile' };

/**
 * The phone's wording also serves an unknown device. For a key, the explanation is read from
 * `description.box4G5G`, the title of the web page from `titleWebview.key4G5G` and the button from
 * `helpCTA.mobile`.
 */
const helpFor: Record<LineDevice, typeof mobileHelp> = {
  phone: mobileHelp,
  key: { description: 'box4G5G', pageTitle: 'titleWebview.key4G5G', button: 'mobile' },
  homeBox: { description: 'kubo', pageTitle: 'title', button: 'kubo' },
  wirelessBox: { description: 'box4G5G', pageTitle: 'titleWebview.box4G5G', button: 'mobile' },
  unknown: mobileHelp,
};

/** The way to the repair of a phone. */
export const RepareFolder = observer(function RepareFolder() {
  const { typeLine } = useStores().myLinesStore.equipment;
  const tagClick = useClickTag(detailPage);
  const goToWebView = useGoToWebView();
  // The hooks stay above this return, since React needs them in the same order on each render,
  // even when the line type changes.
  if (typeLine !== TypeLine.MOBILE) return null;
  const title = text('repareFolder.title');

  function follow() {
    tagClick({ categorieclic: equipmentClicks, nomclic: 'Suivi_de_reparation' });
    void goToWebView({ title, uriKey: 'repare', pageParams: detailPage });
  }

  return <EntryBox label={title} onClick={follow} />;
});

interface EmergencyProps {
  typeLine: LineKind;
  contractId: Maybe<string>;
}

export function EmergencyAndAssistance({ typeLine, contractId }: EmergencyProps) {
  const { lineSelectoreStore } = useStores();
  const tagClick = useClickTag(detailPage);
  const goToWebView = useGoToWebView();
  const { button, description, pageTitle } = helpFor[deviceOf(typeLine)];

  function openTopic() {
    // When no topic of the mobile type is found, the screen still opens, with `data` undefined.
    const topic = getTypeLinesData(lineSelectoreStore.contracts).find(({ type }) => type === TypeLine.MOBILE);
    const params = { type: TypeLine.MOBILE, data: topic?.data, goBack: true } as const;
    navigate(assistanceNavigationScreenList.ASSISTANCE_ITEM_SCREEN, params);
  }

  function getHelp() {
    const isHomeBox = typeLine === TypeLine.FIXE;
    tagClick({
      categorieclic: equipmentClicks,
      nomclic: isHomeBox ? 'Depanner_ma_ligne' : 'Trouver_de_l_aide',
    });
    // A mobile line stops here, so the web addresses below serve the other types: a `FIXE` line
    // uses `kuboAssistance`, the rest `emergencyAndAssistance`. A missing contract id is sent as
    // an empty string.
    if (typeLine === TypeLine.MOBILE) return openTopic();
    void goToWebView({
      title: helpText(pageTitle),
      uriKey: isHomeBox ? 'kuboAssistance' : 'emergencyAndAssistance',
      params: { uriParams: { id: contractId ?? '' } },
      pageParams: detailPage,
    });
  }

  // Icon and explanation are built once because both layouts below use them: a 4G key or box gets
  // no title and has the icon after the text, the others have it before.
  const icon = <Icon name={IconName.EXCLAMATION_CIRCLE} color={IconColor.WARNING} size={IconSize.LARGE} />;
  const explanation = <Text level="TWO">{helpText(`description.${description}`)}</Text>;
  return (
    <>
      <Box>
        <BoxContent style={cardStyles.apart}>
          {isKey4GOrBox4G(typeLine) ? (
            <Beside after={icon}>{explanation}</Beside>
          ) : (
            <Beside before={icon}>
              <Title level="FIVE">{helpText('title')}</Title>
              {explanation}
            </Beside>
          )}
          <Button variant="SECONDARY" onClick={getHelp}>
            {helpText(`helpCTA.${button}`)}
          </Button>
        </BoxContent>
      </Box>
      <RepareFolder />
    </>
  );
}
