import { useState } from 'react';

import { Screen } from '@/components/screen/Screen';
import { Button, RadioTile, RadioTiles, Title } from '@/design/app';
import { navigate } from '@/navigation/navigate';
import { BottomTapScreens } from '@/navigation/routeNames';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useClickTag } from '@/screenHelpers/tags/useClickTag';
import { useWebView } from '@/screenHelpers/webPages/useWebView';

import { AttachNotOwner } from './AttachNotOwner';
import { AttachOwner } from './AttachOwner';
import { attachText } from './wording.fr';

/** Each value names its texts too. */
enum owner {
  OWNER = 'owner',
  NOT_OWNER = 'notOwner',
}

const tiles = [
  { value: owner.OWNER, id: 'attachLineRadioOwner' },
  { value: owner.NOT_OWNER, id: 'attachLineRadioNotOwner' },
];

function CallMeBackButton() {
  const openPage = useWebView();
  const tagClick = useClickTag();
  const title = attachText('button.callMeBack');

  function open() {
    tagClick({ categorieclic: 'Rattacher_ma_ligne', nomclic: 'Je_suis_titulaire_me_faire_rappeler' });
    void openPage({ params: { uriKey: 'callMeBack', title } });
  }

  return (
    <Button variant="CONVERSION" onClick={open}>
      {title}
    </Button>
  );
}

/** Explains how a line that exists comes to the account, which depends on who holds it. */
export function AttachLineScreen() {
  const isFromHome = useRouteParams<'AttachLineScreen'>()?.screen === 'Home';
  const [lineOwner, setLineOwner] = useState<owner>();
  const origin = isFromHome ? BottomTapScreens.HOME_SCREEN : BottomTapScreens.MY_NEW_LINES_NAVIGATOR;

  const footer = (
    <>
      {lineOwner === owner.OWNER && <CallMeBackButton />}
      <Button variant="SECONDARY" onClick={() => navigate(origin)}>
        {attachText(isFromHome ? 'button.homeGoBack' : 'button.myLinesGoBack')}
      </Button>
    </>
  );

  return (
    <Screen
      title={attachText('titleScreen')}
      backTestID="attachLineGoBack"
      background="white"
      footer={footer}
    >
      <Title level="SIX">{attachText('title')}</Title>
      <RadioTiles aria-label={attachText('title')}>
        {tiles.map(({ value, id }) => (
          <RadioTile
            key={id}
            horizontal
            id={id}
            value={value}
            label={attachText(value)}
            description={attachText(`${value}Invoice`)}
            checked={lineOwner === value}
            onChange={() => setLineOwner(value)}
          />
        ))}
      </RadioTiles>
      {lineOwner === owner.OWNER && <AttachOwner />}
      {lineOwner === owner.NOT_OWNER && <AttachNotOwner />}
    </Screen>
  );
}
