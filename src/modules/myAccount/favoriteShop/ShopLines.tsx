/*
 * Holds the small pieces of text and the lines that describe a shop, shared by the list, the map's
 * modal and the details. The distance comes from the position in the store, so ShopAddress
 * observes it and redraws when it changes. The opening line depends on the clock instead, and
 * redraws itself on a timer.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useReducer } from 'react';
import { StyleSheet, View } from 'react-native';

import { useStores } from '@/core/stores';
import type { Maybe } from '@/core/types/Answered';
import { formatTimeOfDay } from '@/core/utils/dates';
import { IconName, Link, SpacerSize, Text } from '@/design/app';

import { Bold, IconRow } from '../components/Card';
import { currentSlot, distanceTo } from './rules';
import type { Shop, Slot } from './types';
import { shopText } from './wording.fr';

const aMinute = 60_000;

export const shopName = (shop: Maybe<Shop>): string => shopText('shop', { label: shop?.libelle ?? '' });

/** Empty for a shop without any address. */
export function addressText({ etablissement }: Shop): string {
  const { num, rue, cp, ville } = etablissement?.adresse ?? {};
  // Checked before the wording is applied, because the template could leave its own punctuation
  // around empty parts. Callers take the empty string to mean that there is no line to show.
  if (!num && !rue && !cp && !ville) return '';
  return shopText('address', { num: num ?? '', street: rue ?? '', cp: cp ?? '', city: ville ?? '' }).trim();
}

/** "09h30 - 19h00". */
export const slotText = ({ heureDebut, heureFin }: Slot): string =>
  shopText('interval', { begin: formatTimeOfDay(heureDebut), end: formatTimeOfDay(heureFin) });

function distanceText(kilometres: number): string {
  // 0.4 km rounds to 0 and reads as nearby; 0.5 rounds to 1 and is shown as a distance.
  const distance = Math.round(kilometres);
  return shopText(`favoriteShopBox.hasStore.${distance > 0 ? 'distance' : 'nearby'}`, {
    distance: String(distance),
  });
}

/** The distance is left out unless the customer has been located. */
export const ShopAddress = observer(function ShopAddress({ shop }: { shop: Shop }) {
  // Undefined until a position has been fetched or restored. A guessed one counts as none here,
  // though it may still serve to sort the shops.
  const origin = useStores().favoriteShopStore.position.value;
  const distance = origin && !origin.isGuess ? distanceTo(shop, origin) : undefined;
  const address = addressText(shop);
  if (!address) return null;
  return (
    <IconRow icon={IconName.STORE_LOCATOR}>
      {distance !== undefined && <Bold>{distanceText(distance)}</Bold>}
      <Text level="TWO">{address}</Text>
    </IconRow>
  );
});

/** Whether the shop is open now, and its hours if so. */
export function ShopOpeningInfo({ shop }: { shop: Shop }) {
  // The account's tab stays mounted while shops open and close.
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  // currentSlot reads the time during a render, so a new count each minute is enough to bring the
  // line up to date. The cleanup stops the timer when the line goes away.
  useEffect(() => {
    const timer = setInterval(redraw, aMinute);
    return () => clearInterval(timer);
  }, []);

  if (!shop.horairesHabituels) return null;
  const slot = currentSlot(shop);
  return (
    <IconRow icon={IconName.CLOCK}>
      <View style={styles.words}>
        <Bold>{shopText(`favoriteShopBox.hasStore.${slot ? 'open' : 'close'}`)}</Bold>
        {slot && <Text level="TWO">{slotText(slot)}</Text>}
      </View>
    </IconRow>
  );
}

export function DetailLink({ shop, onClick }: { shop: Shop; onClick: () => void }) {
  // The visible label is the same for every shop; the title adds the shop's name to tell the links
  // apart.
  const label = shopText('favoriteShopBox.hasStore.cta');
  return (
    <Link title={`${label}, ${shopName(shop)}`} onClick={onClick}>
      {label}
    </Link>
  );
}

const styles = StyleSheet.create({
  words: { flexDirection: 'row', flexWrap: 'wrap', columnGap: SpacerSize.TWO },
});
