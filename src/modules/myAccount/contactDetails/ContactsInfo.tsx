/*
 * Sums up the customer's identity, email and phone number in a card, with a button to confirm
 * them. A second button leads to the screen where they can be changed; customers without that
 * possibility get a note in its place.
 */
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';

import { useStores } from '@/core/stores';
import type { Stores } from '@/core/stores';
import type { Maybe } from '@/core/types/Answered';
import { UserRight } from '@/core/UserRight';
import { Button, Text } from '@/design/app';
import { navigate } from '@/navigation/navigate';
import { useFlag } from '@/screenHelpers/config/useFlag';

import { Bold, Card } from '../components/Card';
import { nameWithCivility } from '../texts';
import { t } from '../wording.fr';

const texts = 'modules.myAccount.changeContactDetails';

interface ContactInfo {
  /**
   * May be missing; the item is then left out together with its title. Titles double as React
   * keys, so they must differ within the list.
   */
  title: string;
  value: Maybe<string>;
}

/**
 * Takes the stores themselves, not values copied from them: it runs while an observer renders, so
 * the card follows later changes of the fields read here.
 */
function getContactInfoToShow(
  account: Stores['myAccountStore'],
  lines: Stores['lineSelectoreStore'],
): ContactInfo[] {
  const contacts = [
    { title: t(`${texts}.email`), value: account.contactEmail?.email },
    { title: t(`${texts}.phoneNumber`), value: account.contactNumber },
  ];
  if (lines.clientCategory !== UserRight.HOLDER || !account.userType) return contacts;
  // A company and a name give two lines. Without a company the name stands alone, with no blank
  // line before it; without either, the value is empty and the identity is not shown.
  const value = [account.companyName, nameWithCivility(account)].filter(Boolean).join('\n');
  return [{ title: t('modules.myAccount.myIdentityTitle'), value }, ...contacts];
}

function ContactItem({ title, value }: ContactInfo) {
  if (!value) return null;
  return (
    <View>
      <Bold>{title}</Bold>
      <Text level="TWO">{value}</Text>
    </View>
  );
}

export const ContactsInfo = observer(function ContactsInfo({ onConfirm }: { onConfirm: () => void }) {
  const { lineSelectoreStore, myAccountStore } = useStores();
  const { isQuillonCCCEnabled } = useFlag('ENABLE_QUILLON_CCC');
  const isHolder = lineSelectoreStore.userRight === UserRight.HOLDER;
  // One reason is enough: a customer who is not a holder still gets the button if the toggle is on
  // or a single Kubo email exists.
  const mayChange = isHolder || isQuillonCCCEnabled || myAccountStore.kuboEmails.length > 0;
  return (
    <Card>
      {getContactInfoToShow(myAccountStore, lineSelectoreStore).map((item) => (
        <ContactItem key={item.title} {...item} />
      ))}
      <Button variant="PRIMARY" onClick={onConfirm}>
        {t(`${texts}.validate`)}
      </Button>
      {mayChange ? (
        <Button variant="SECONDARY" onClick={() => navigate('MyContactDetailsScreen')}>
          {t(`${texts}.changeDetails`)}
        </Button>
      ) : (
        <Text level="TWO">{t(`${texts}.ofHolder`)}</Text>
      )}
    </Card>
  );
});
