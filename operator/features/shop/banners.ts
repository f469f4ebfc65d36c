import { Hono } from 'hono';

import type { ShopBannerRecord } from '@/modules/shopping/banners/ShopBannerRecord';

import { audiences } from './segments';

const onBlue = {
  background_choice: 'background_choice_img',
  background_choice_img_kv: 'background_choice_kv_blue',
  inverted_content_mobile: true,
};
const onGrey = {
  background_choice: 'background_choice_img',
  background_choice_img_kv: 'background_choice_kv_grey',
};
const onPeach = { background_choice: 'background_choice_color', background_color: '#FBE3D2' };

/** `page` is a path of the operator's site; without an audience, the banner is for everybody. */
const banner = (
  id: string,
  page: string,
  audience: string | null,
  fields: ShopBannerRecord,
): ShopBannerRecord => ({
  id,
  cta_url: `https://www.valmorin.example/${page}`,
  cta_tracking: `boutique-${id}`,
  audiences_mics: { items: audience ? [{ id: audience }] : [] },
  title_choice_icon: 'title_txt',
  subtitle_choice_icon: 'subtitle_txt',
  image_location: 'web,app',
  price_period: '/mois',
  ...fields,
});

const first = [
  banner('tv-pro', 'boutique/television', audiences.company, {
    ...onBlue,
    title: 'La télévision dans vos locaux',
    image_src: 'television',
    subtitle: 'Bouquet accueil',
    price_type: 'price_logo_price',
    price_value: 9,
    price_discount_value: '3',
    price_logo_src: 'qtv',
    price_description: "**40 chaînes** pour votre salle d'attente.",
  }),
  banner('fibre', 'boutique/fibre', audiences.fibreAvailable, {
    ...onBlue,
    title: 'La fibre est arrivée chez vous',
    image_src: 'box',
    icon: 'tsr-wifi',
    sticker_value: 'Installation offerte*',
    subtitle: 'Kubo Zolv Fibre',
    price_type: 'price_stricked',
    price_striked_value: 41.99,
    price_value: 31.99,
    price_description: 'Pendant **12 mois**, puis 41,99 €/mois.',
    mentions: "\\*Sous réserve de raccordement. Engagement d'un an.",
  }),
  banner('forfait', 'boutique/forfaits', audiences.boxOnly, {
    ...onBlue,
    title: 'Ajoutez un mobile à votre box',
    image_src: 'phones',
    sticker_value: 'Avantage client box',
    sticker_color: 'is-secondary',
    subtitle: 'Forfaits Pulsarine',
    price_type: 'price_discount',
    price_suptitle: "Jusqu'à",
    price_discount_value: '-5\u00a0€',
    price_discount_text: 'par mois',
    price_description: 'Sur **chaque forfait** de la famille.',
  }),
  banner('box', 'boutique/box', audiences.mobileOnly, {
    ...onBlue,
    title: 'Internet à la maison aussi',
    image_src: 'box',
    subtitle: 'Kubo Corandel',
    price_type: 'price_stricked_stamp',
    price_discount_value: '33.99',
    price_value: 24.99,
    price_stamp_src: 'livraison',
    mentions: 'Pendant 12 mois, puis 33,99 €/mois.',
  }),
  banner('5g', 'boutique/forfaits', null, {
    ...onBlue,
    title: 'Passez à la 5G',
    image_src: 'phones',
    subtitle: 'Forfaits Pulsarine',
    price_type: 'price_none',
    price_description: "Jusqu'à **dix fois plus rapide**, avec appels et SMS illimités.",
  }),
];

const second = [
  banner('qtv', 'boutique/television', audiences.boxOnly, {
    ...onPeach,
    title: 'Vos soirées cinéma',
    image_src: 'television',
    price_type: 'price_logo_only',
    price_logo_src: 'qtv',
    price_description: 'Films, séries et sport : le **premier mois est offert** sur tous les bouquets.',
  }),
  banner('telephone', 'boutique/telephones', audiences.boxAndMobile, {
    ...onPeach,
    title: 'Un nouveau téléphone\u00a0?',
    image_src: 'phones',
    sticker_value_mobile: 'Fidélité',
    sticker_color: 'is-tertiary',
    subtitle: 'Une sélection 5G',
    price_type: 'price_discount_stamp',
    price_discount_value: '-80\u00a0€',
    price_discount_text: 'de remise',
    price_stamp_src: 'livraison',
  }),
  banner('reconditionne', 'boutique/telephones', audiences.mobileOnly, {
    ...onGrey,
    title: 'Comme neuf, moins cher',
    image_src: 'phones',
    subtitle: 'Téléphones reconditionnés',
    price_type: 'price_stamp',
    price_suptitle: 'À partir de',
    price_value: 99,
    price_period: '',
    price_stamp_src: 'livraison',
  }),
  banner('reprise', 'reprise-mobile', null, {
    ...onGrey,
    title: 'Votre ancien mobile a de la valeur',
    image_src: 'phones',
    subtitle: 'Reprise de mobile',
    price_type: 'price_none',
    price_description: 'Estimez-le en **deux minutes**, et envoyez-le gratuitement.',
  }),
];

const feeds = { 'boutique-1': first, 'boutique-2': second, offres: [...first, ...second] };

/** The content editor: each feed holds the banners of every audience. */
export function bannerFeeds() {
  const editor = new Hono();
  for (const [name, items] of Object.entries(feeds)) {
    editor.get(`/bannieres/${name}`, (context) => context.json({ banners: { items } }));
  }
  return editor;
}
