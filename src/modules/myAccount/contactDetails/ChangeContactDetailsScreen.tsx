/*
 * Asks the customer to confirm their contact details, on a card laid over a hero image. The
 * billing addresses and contacts wait for the account inside `AccountSwitch`, while the header
 * above them is shown at once. Confirming sends a page tag, shows a toast and records the check,
 * in that order.
 */
import { use } from 'react';
import { StyleSheet, View } from 'react-native';

import { BackgroundHeight } from '@/components/layout/BackgroundHeight';
import { Screen } from '@/components/screen/Screen';
import { TagCoType } from '@/core/tags/enums';
import { Hero, Icon, IconName, SpacerSize, Text, Title, ToasterContext } from '@/design/app';
import type { ImageSource } from '@/design/components/BackgroundImage';
import { pageMargin } from '@/design/helpers/spacing';
import { usePageTag } from '@/screenHelpers/tags/usePageTag';
import { useTags } from '@/screenHelpers/tags/useTags';

import { AccountSwitch } from '../components/AccountSwitch';
import { Card } from '../components/Card';
import { t } from '../wording.fr';
import { BillingAddress } from './BillingAddress';
import { ContactsInfo } from './ContactsInfo';
import { useRecordCheck } from './useRecordCheck';

const heroBackground = require('@/assets/account/heroBackground.webp') as ImageSource;

const texts = 'modules.myAccount.changeContactDetails';

/**
 * Shared by the form and its confirmation, so that both are tagged as steps of one journey.
 */
const journey = { parcours: 'Verification_coordonnees', univers: 'Compte_info_perso' };
const formPage = { ...journey, page: 'Formulaire_verification_coordonnees', pageCategorie: 'Information' };
const confirmationPage = {
  ...journey,
  page: 'Confirmation_verification_coordonnees',
  pageCategorie: 'Confirmation',
};
/**
 * Goes with clicks in the billing block and the page it opens; that block is tagged under another
 * journey than this screen.
 */
const addressPage = {
  page: 'Mes_coordonnees',
  pageCategorie: 'Information',
  parcours: 'Mon_compte',
  univers: 'Mon_compte',
};

const ChangeContactHeader = () => (
  <Card>
    <Icon name={IconName.USER} size="large" align="ALIGNED_CENTER" />
    <Title level="FIVE" typo="has-text-centered">
      {t(`${texts}.title`)}
    </Title>
    <Text level="TWO" typo="has-text-centered">
      {t(`${texts}.description`)}
    </Text>
  </Card>
);

/** From time to time the customer is asked whether their details are still right. */
export function ChangeContactDetailsScreen() {
  const { sendTags } = useTags();
  // The toast is shown through this context, so the screen has to be rendered under its provider.
  const toaster = use(ToasterContext);
  const recordCheck = useRecordCheck();
  usePageTag(formPage, 'mount');

  function confirm() {
    // The confirmation is a toast rather than a screen of its own, so its page tag is sent by hand
    // instead of by `usePageTag`. The result is not awaited: the toast does not wait for the tag.
    void sendTags(TagCoType.PAGE, confirmationPage);
    toaster.show({
      title: t(`${texts}.modal.title`),
      alert: 'SUCCESS',
      iconName: IconName.CHECK_CIRCLE,
      duration: 2000,
      onClick: toaster.hide,
      closable: toaster.hide,
    });
    recordCheck();
  }

  // Handed to the hero inside an array, which is why the element carries a key.
  const content = (
    <View key="content" style={styles.content}>
      <ChangeContactHeader />
      <AccountSwitch>
        <BillingAddress pageParams={addressPage} />
        <ContactsInfo onConfirm={confirm} />
      </AccountSwitch>
    </View>
  );

  return (
    <Screen title={t(`${texts}.screenTitle`)} padded={false}>
      <Hero backgroundSrc={heroBackground} backgroundHeight={BackgroundHeight.MEDIUM} overlap={[content]} />
    </Screen>
  );
}

/**
 * The screen is not padded, so the side margins are set here; `paddingTop` overrides `padding` for
 * the top edge.
 */
const styles = StyleSheet.create({ content: { gap: SpacerSize.FOUR, padding: pageMargin, paddingTop: 0 } });
