/*
 * Shows one shop's contact details and its usual hours for the week, as two separate blocks. Taps
 * on the address or the telephone run through useAttempt, which receives whatever opening the link
 * throws. The wording of the address and of the slots is shared with ShopLines, as is the line in
 * the accordion's header. Parts for which the shop has no data are left out.
 */
import { StyleSheet, View } from 'react-native';

import { getUrl } from '@/core/config/urls';
import { isIOS } from '@/core/utils/device';
import { nationalizeAndSpace } from '@/core/utils/phoneNumbers';
import { capitalizeFirstLetterAndMinimize } from '@/core/utils/texts';
import {
  Accordion,
  AccordionBody,
  AccordionHeader,
  AccordionItem,
  IconName,
  Link,
  SpacerSize,
  Text,
} from '@/design/app';
import { Pressable } from '@/design/components/Pressable';
import { links } from '@/platform/links';

import { Bold, IconRow } from '../components/Card';
import { useAttempt } from '../useAttempt';
import { addressText, ShopOpeningInfo, slotText } from './ShopLines';
import type { Shop, Weekday } from './types';
import { shopText } from './wording.fr';

async function openInMaps({ etablissement }: Shop): Promise<void> {
  const { num, rue, cp, ville } = etablissement?.adresse ?? {};
  // With num 12, rue "rue Haute", cp 45000 and ville Orléans this encodes "12 rue Haute 45000,
  // Orléans". Missing parts become empty text, since join writes nothing for undefined. Encoding
  // keeps spaces and signs such as & from breaking the URL.
  const addr = encodeURIComponent(`${[num, rue, cp].join(' ')}, ${ville ?? ''}`);
  const { url } = getUrl({ key: 'nativeMap', data: { addr, provider: isIOS ? 'apple' : 'google' } });
  // Throwing, rather than returning, lets the caller's attempt know that nothing was opened; the
  // error carries the URL for whoever handles it.
  if (!url || !(await links.canOpen(url))) {
    throw Object.assign(new Error('Cannot open the map because the URL is not supported'), { url });
  }
  await links.open(url);
}

/** The address, which opens the phone's maps, and the telephone. */
export function Coordinates({ item }: { item: Shop }) {
  const attempt = useAttempt();
  const address = addressText(item);
  const phone = item.etablissement?.coordonneesContact?.[0]?.coordonnee;
  return (
    <>
      {!!address && (
        <Pressable role="link" style={styles.contact} onClick={() => attempt(() => openInMaps(item))}>
          <IconRow icon={IconName.STORE_LOCATOR}>
            <Bold>{address}</Bold>
          </IconRow>
        </Pressable>
      )}
      {!!phone && (
        <View style={styles.contact}>
          <IconRow icon={IconName.PHONE}>
            <Link onClick={() => attempt(() => links.open(`tel:${phone}`))}>
              {nationalizeAndSpace(phone)}
            </Link>
          </IconRow>
        </View>
      )}
    </>
  );
}

function OpeningHoursItem({ day: { jourSemaine, creneaux } }: { day: Weekday }) {
  // Missing slots and an empty list differ: without data the day is not shown at all, while an
  // empty list shows the day as closed.
  if (!creneaux) return null;
  const hours = creneaux.length > 0 ? creneaux.map(slotText) : [shopText('favoriteShopBox.hasStore.close')];
  return (
    <View style={styles.day}>
      <Text level="TWO">{capitalizeFirstLetterAndMinimize(jourSemaine ?? '')}</Text>
      <View>
        {hours.map((slot) => (
          <Text key={slot} level="TWO">
            {slot}
          </Text>
        ))}
      </View>
    </View>
  );
}

export function OpeningHours({ shop }: { shop: Shop }) {
  // ShopOpeningInfo draws nothing without usual hours either, so the accordion would have an empty
  // header.
  if (!shop.horairesHabituels) return null;
  return (
    <Accordion style={styles.hours}>
      <AccordionItem id="ONE" open>
        <AccordionHeader>
          <ShopOpeningInfo shop={shop} />
        </AccordionHeader>
        <AccordionBody>
          {shop.horairesHabituels.map((day, index) => (
            <OpeningHoursItem key={index} day={day} />
          ))}
        </AccordionBody>
      </AccordionItem>
    </Accordion>
  );
}

const styles = StyleSheet.create({
  contact: { minHeight: 44, justifyContent: 'center' },
  hours: { marginTop: SpacerSize.TWO },
  day: { flexDirection: 'row', justifyContent: 'space-between', paddingVertical: SpacerSize.ONE },
});
