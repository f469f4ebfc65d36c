import type { ToggleName } from './flag';

/** What a link stands for. The first row whose `type` and `value` fit holds; letter case doesn't matter. */
export interface Deeplink {
  /** "QRV" for links of the application's schemes, "HTTPS" for links to the operator's site. */
  type: 'QRV' | 'HTTPS';
  value: string;
  /** May hold placeholders; `{contractId}` is filled from the link. */
  target: string;
  title?: string;
  /** Another target as long as a remote toggle is on. */
  optional?: { toggleName: ToggleName; target: string };
  needs?: ('uberization' | 'faiLine' | 'mobileLine')[];
}

export const deeplinks: { items: Deeplink[] } = {
  items: [
    { type: 'QRV', value: 'IM', target: 'zuvep://chat' },
    { type: 'QRV', value: 'interstitiel', target: 'zuvep://interstitial' },
    { type: 'QRV', value: 'mes-lignes-solvanta', target: 'zuvep://mes-lignes' },
    { type: 'QRV', value: 'uberisation', target: 'zuvep://uberisation', needs: ['uberization'] },

    { type: 'HTTPS', value: '/mon-compte', target: 'zuvep://home' },
    { type: 'HTTPS', value: '/mon-compte/commandes', target: 'zuvep://mes-commandes' },
    { type: 'HTTPS', value: '/mon-compte/conso', target: 'zuvep://ma-conso' },
    { type: 'HTTPS', value: '/mon-compte/contact', target: 'zuvep://contact' },
    { type: 'HTTPS', value: '/mon-compte/factures', target: 'zuvep://mes-factures' },
    { type: 'HTTPS', value: '/mon-compte/identifiants', target: 'zuvep://mes-identifiants' },
    { type: 'HTTPS', value: '/mon-compte/informations-personnelles', target: 'zuvep://mes-coordonnees' },
    { type: 'HTTPS', value: '/mon-compte/lignes', target: 'zuvep://mes-lignes' },
    { type: 'HTTPS', value: '/mon-compte/moyens-de-paiement', target: 'zuvep://mes-moyens-paiement' },
  ],
};
