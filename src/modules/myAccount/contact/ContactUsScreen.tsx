/*
 * Lists the contact channels that are switched on: the messaging block on top, then the cards of
 * the find-us table. One toggle lookup serves both, and a pressed card is first tagged, then
 * opened as a phone call or as a web page.
 */
import { observer } from 'mobx-react-lite';

import { Screen } from '@/components/screen/Screen';
import { replaceSpacesByUnderscore } from '@/core/utils/texts';
import { Title } from '@/design/app';
import { IMComponent } from '@/modules/assistance';
import { links } from '@/platform/links';
import { useFlag } from '@/screenHelpers/config/useFlag';
import { useClickTag } from '@/screenHelpers/tags/useClickTag';
import { usePageTag } from '@/screenHelpers/tags/usePageTag';
import { useWebView } from '@/screenHelpers/webPages/useWebView';

import { LinkCard } from '../components/Card';
import { useAttempt } from '../useAttempt';
import { t } from '../wording.fr';
import { findUsAlsoCardsData } from './cards';

const page = {
  page: 'Liste_moyens_contact',
  pageCategorie: 'Information',
  page_name: 'Liste_moyens_contact',
  parcours: 'Contact',
  univers: 'Compte_info_perso',
};

/** The ways to reach the operator, each behind its toggle. */
export const ContactUsScreen = observer(function ContactUsScreen() {
  // Each toggle comes back under a derived name: `ENABLE_STORE_CONTACT_US` is read as
  // `isStoreContactUsEnabled`. A card's `flag` has to be one of these names, so a card with a new
  // toggle needs that toggle requested here too.
  const flags = useFlag('ENABLE_IM_CONTACT_US', 'ENABLE_STORE_CONTACT_US', 'ENABLE_PHONE_CONTACT_US');
  const cards = findUsAlsoCardsData().filter(({ flag }) => flags[flag]);
  const tagClick = useClickTag(page);
  const openPage = useWebView();
  const attempt = useAttempt();
  usePageTag(page, 'focus');

  function follow({ actionType, label, link }: (typeof cards)[number]) {
    // Only the label is put in lower case; the prefix keeps its capital. The tag name therefore
    // changes whenever the wording of the label does.
    const nomclic = `Retrouvez_nous_${replaceSpacesByUnderscore(label).toLocaleLowerCase()}`;
    tagClick({ categorieclic: 'Mon_compte_nous_contacter', nomclic });
    // An `external` link is a bare phone number that gets its `tel:` prefix here; the other links
    // are opened as full addresses.
    if (actionType === 'external') attempt(() => links.open(`tel:${link}`));
    else void openPage({ params: { title: label, uri: link } });
  }

  return (
    <Screen title={t('modules.myAccount.contactUsTitle')} backTestID="contactUs">
      <IMComponent enabled={flags.isImContactUsEnabled} shouldOptIn showlabel={false} />
      {cards.length > 0 && (
        <Title level="FIVE" testId="contactUsFindUsAlso">
          {t('modules.myAccount.contactUs.findUsAlso')}
        </Title>
      )}
      {cards.map((card) => (
        <LinkCard
          key={card.id}
          testId={card.id}
          icon={card.icon}
          label={card.label}
          description={card.description}
          onClick={() => follow(card)}
        />
      ))}
    </Screen>
  );
});
