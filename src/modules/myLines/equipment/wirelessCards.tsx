/*
 * Shows the cards for devices on the mobile network: their guides, their insurance, the SIM card
 * and television. The insurance and SIM cards read the current contract from the lines store
 * inside observers, so they follow a change of line. The guides depend only on the kind of line
 * they are given. Most presses end in a web view; the television application goes through openLink
 * instead.
 */
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';

import type { UriKey } from '@/core/config/tables/uri';
import { getUrl } from '@/core/config/urls';
import { openLink } from '@/core/deepLinks/openLink';
import type { LineKind } from '@/core/enums';
import { useStores } from '@/core/stores';
import { deviceOf } from '@/core/utils/lineTypes';
import { isIOS, isQtvAvalaible } from '@/core/utils/device';
import { isXGBox } from '@/core/utils/lineTypes';
import { Box, BoxContent, Divider, Icon, IconName, IconSize, Link, Text } from '@/design/app';
import { useWebView } from '@/screenHelpers/webPages/useWebView';

import { cardStyles } from '../components/cardStyles';
import { LinesError } from '../components/LinesError';
import { ManageBox } from '../details/ManageBox';
import { hasLostInsurance } from '../losses';
import { Beside, CardLink, CardName, Titled } from './pieces';
import { text } from './wording.fr';

/**
 * The kind completes text keys, as in title4GBox or titleSetupWebview4GKey, while the other two
 * are address keys. The const assertion keeps them as literals, which the UriKey type of Guide
 * requires.
 */
const guides = {
  key: { kind: '4GKey', notice: 'noticeKey4g', setup: 'setupKey4g' },
  box: { kind: '4GBox', notice: 'noticeBox4g', setup: 'setupBox4g' },
} as const;

/**
 * The name is a plain string, so the compiler doesn't notice a key that is missing from the
 * wording.
 */
const guideText = (name: string) => text(`manageBox4GAndKey4G.${name}`);

/**
 * The name picks both the description and the link: Notice reads descriptionNotice and linkNotice.
 * The page title is passed in, because for the set-up it also depends on the device.
 */
function Guide({ name, uriKey, title }: { name: 'Notice' | 'Setup'; uriKey: UriKey; title: string }) {
  const openPage = useWebView();
  return (
    <View style={cardStyles.spread}>
      <CardName>{guideText(`description${name}`)}</CardName>
      <Link onClick={() => void openPage({ params: { uriKey, title } })}>{guideText(`link${name}`)}</Link>
    </View>
  );
}

/** The manual and the set-up guide of a box or a key on the mobile network. */
export function ManageBox4GAndKey4G({ typeLine }: { typeLine: LineKind }) {
  // Anything that deviceOf doesn't call a key gets the guides of the box.
  const isKey = deviceOf(typeLine) === 'key';
  const { kind, notice, setup } = isKey ? guides.key : guides.box;
  return (
    <Titled title={guideText(`title${kind}`)}>
      <Box>
        <BoxContent style={cardStyles.apart}>
          <Guide name="Notice" uriKey={notice} title={guideText('titleNoticeWebview')} />
          <Divider marginless />
          <Guide name="Setup" uriKey={setup} title={guideText(`titleSetupWebview${kind}`)} />
        </BoxContent>
      </Box>
    </Titled>
  );
}

const insuranceText = (name: string) => text(`manageMyPhone.insurance.${name}`);

/** Leads to the device's insurance or, on a picture, offers one. */
export const InsuranceBox4GKey4G = observer(function InsuranceBox4GKey4G() {
  const { myLinesStore } = useStores();
  const { currentContractInsured, insurancePersonEligibility } = myLinesStore;
  // Eligibility comes first: without it nothing is shown, not even the error about the insurance.
  if (!insurancePersonEligibility) return null;
  // This has to precede the next step, which takes any falsy value for a line without insurance
  // and would offer one where the answer is merely lost.
  if (hasLostInsurance(myLinesStore)) return <LinesError title={insuranceText('error')} />;
  const isHero = !currentContractInsured;
  const look = isHero ? 'hero' : 'nonHero';
  // Both looks lead to the same address; they differ in title and button label, and only the offer
  // has a text of its own.
  const content = {
    isHero,
    title: insuranceText(`${look}.title`),
    content: isHero ? insuranceText('hero.content') : undefined,
    actionDisplay: true,
    actionLabel: insuranceText(`${look}.cta`),
    actionType: 'webview' as const,
    actionLink: getUrl({ key: 'insurancesNomad' }).url,
    actionWebviewTitle: insuranceText('webviewTitle'),
  };
  return <ManageBox box={{ isHero, contents: [content] }} />;
});

interface CardTVProps {
  handleClick: () => void;
  textTVDescription: string;
  textTVLink: string;
  /**
   * True when left out; false ends up as the content after the texts, where React draws nothing.
   */
  showIcon?: boolean;
}

export const CardTV = ({ handleClick, textTVDescription, textTVLink, showIcon = true }: CardTVProps) => (
  <Box chevron={false} onClick={handleClick}>
    <BoxContent>
      <Beside after={showIcon && <Icon name={IconName.TV_QTV} size={IconSize.LARGE} />}>
        <CardName>{text('myTVTitle')}</CardName>
        <Text level="TWO">{textTVDescription}</Text>
        <CardLink>{textTVLink}</CardLink>
      </Beside>
    </BoxContent>
  </Box>
);

/**
 * The address is looked up at each press, not when the module loads, and differs between iOS and
 * Android.
 */
const openTvApplication = () => void openLink('qtv://', getUrl({ key: isIOS ? 'qtvIos' : 'qtvAndroid' }).url);

/**
 * Shows the SIM card in any case and at most one television card below it. The list of channels
 * takes precedence; the application is offered only without it, and only where isQtvAvalaible
 * agrees.
 */
export const SimCardAndTV = observer(function SimCardAndTV() {
  const { currentContract, currentContractId } = useStores().myLinesStore;
  const openPage = useWebView();
  // Takes the key of an address and the key of a title, not the finished texts. Only the SIM page
  // passes data, since its address depends on the contract.
  const open = (key: UriKey, title: string, data?: { id: string }) =>
    void openPage({ params: { uri: getUrl({ key, data }).url, title: text(title) } });
  // The subscription is read without a guard, so the store must hold a current contract by the
  // time this renders.
  const hasChannels = isXGBox(currentContract.subscription);

  return (
    <>
      <Box
        chevron={false}
        onClick={() => open('manageSimCard', 'simCardWebviewTitle', { id: currentContractId ?? '' })}
      >
        <BoxContent style={cardStyles.close}>
          <CardName>{text('simCardTitle')}</CardName>
          <Text level="TWO">{text('simCardDescription')}</Text>
          <CardLink>{text('simCardLink')}</CardLink>
        </BoxContent>
      </Box>
      {hasChannels && (
        <CardTV
          textTVDescription={text('myTVChannelDescription')}
          textTVLink={text('myTVChannelList')}
          showIcon={false}
          handleClick={() => open('myTvChannelList', 'channelListTvWebviewTitle')}
        />
      )}
      {!hasChannels && isQtvAvalaible() && (
        <CardTV
          textTVDescription={text('myTVDescription')}
          textTVLink={text('myTVLink')}
          handleClick={openTvApplication}
        />
      )}
    </>
  );
});
