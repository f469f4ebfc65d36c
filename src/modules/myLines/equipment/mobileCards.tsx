/*
 * Draws the card of a mobile line or key, with its device, renewal message and action, and the
 * entry to the phone management page. `getMessageAndCtaValues` makes one decision per render, and
 * `useRenew` supplies the handler that carries it out. The card and its button pass on that same
 * decision, so the link opened belongs to the text shown.
 */
import { observer } from 'mobx-react-lite';

import { useStores } from '@/core/stores';
import type { Maybe } from '@/core/types/Answered';
import { UserRight } from '@/core/UserRight';
import { isIOS } from '@/core/utils/device';
import { Box, BoxContent, Button, Text, Title } from '@/design/app';
import { navigate } from '@/navigation/navigate';
import { useLocalizedValue } from '@/screenHelpers/config/useLocalizedValue';
import { useClickTag } from '@/screenHelpers/tags/useClickTag';
import { useExternalLink } from '@/screenHelpers/webPages/useExternalLink';
import { useWebView } from '@/screenHelpers/webPages/useWebView';

import { cardStyles } from '../components/cardStyles';
import { LinesError } from '../components/LinesError';
import type { Equipment } from '../models/Equipment';
import { myLineNavigationScreenList } from '../routeNames';
import { DeviceRow } from './DeviceRow';
import { getMessageAndCtaValues, renewalAddress } from './getMessageAndCtaValues';
import type { RenewalDecision } from './getMessageAndCtaValues';
import { EntryBox, Titled } from './pieces';
import { detailPage, equipmentClicks } from './tags';
import { text } from './wording.fr';

/**
 * The hooks run while the card renders, and the function returned runs on a press; the decision
 * therefore comes as its argument, as it is made after this hook is called.
 */
function useRenew(contractId: Maybe<string>) {
  const { kaleon } = useStores();
  const tagClick = useClickTag(detailPage);
  const openPage = useWebView();
  const openInBrowser = useExternalLink();
  return ({ ctaValue, redirectLink }: RenewalDecision) => {
    tagClick({ categorieclic: equipmentClicks, nomclic: 'Changer_de_mobile' });
    // The tag is sent before this test, so a press that leads nowhere is counted too. That can
    // happen, as the card itself asks for a `ctaValue` and not for a link.
    if (!redirectLink) return;
    // On iOS the general renewal page opens in the browser; other links, and other platforms, use
    // the web view. Whole addresses are compared, so `contractId` must be the one that the
    // decision was made with.
    if (isIOS && redirectLink === renewalAddress(contractId)) {
      openInBrowser(redirectLink).catch((error: unknown) => kaleon.traceError(error, 'Equipment: renewal'));
    } else void openPage({ params: { uri: redirectLink, title: ctaValue }, pageParams: detailPage });
  };
}

interface MobileCardProps {
  contractId: Maybe<string>;
  equipment: Equipment | undefined;
}

/** The phone or the key of a line, and whether it can be renewed. */
export const EquipmentMobileCardDetails = observer(function EquipmentMobileCardDetails({
  contractId,
  equipment,
}: MobileCardProps) {
  const { userRight } = useStores().lineSelectoreStore;
  const { localizedValue } = useLocalizedValue();
  const renew = useRenew(contractId);
  if (!equipment) return <LinesError />;

  const decision = getMessageAndCtaValues(equipment, contractId, userRight === UserRight.HOLDER);
  const { ctaValue, displayLink, redirectLink, renewDescription, renewMessage } = decision;
  // Brings a bare key and a key with values to one shape for the call below. Undefined stays
  // undefined and draws no description.
  const description = typeof renewDescription === 'string' ? { key: renewDescription } : renewDescription;
  // A model made of spaces alone becomes empty here and gets no title.
  const model = equipment.deviceFullModel.trim();
  // An action alone isn't enough for a button. An order in progress has one, but on a line that
  // isn't eligible the card shows its chevron instead and is pressed as a whole.
  const holdsButton = !!ctaValue && displayLink && equipment.isEligibleToRenewal;
  // Role and handler are spread in together, so a card with an empty `ctaValue` is neither
  // announced as a link nor open to a press.
  return (
    <Box chevron={!holdsButton} {...(!!ctaValue && { role: 'link', onClick: () => renew(decision) })}>
      <BoxContent style={cardStyles.apart}>
        <DeviceRow photoLink={equipment.devicePhotoLink}>
          {!!model && <Title level="FIVE">{model}</Title>}
          <Text level="TWO">{renewMessage}</Text>
          {description && localizedValue(description.key, description.values, undefined, 'TWO')}
        </DeviceRow>
        {holdsButton && (
          <Button variant="CONVERSION" disabled={!redirectLink} onClick={() => renew(decision)}>
            {ctaValue}
          </Button>
        )}
      </BoxContent>
    </Box>
  );
});

/**
 * The route is opened without parameters, so this entry needs neither the contract nor the
 * equipment.
 */
export const ManageMyPhone = () => (
  <Titled title={text('manageMyPhone.title')}>
    <EntryBox
      label={text('manageMyPhone.content')}
      onClick={() => navigate(myLineNavigationScreenList.MANAGE_MY_PHONE_SCREEN)}
    />
  </Titled>
);
