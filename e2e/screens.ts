import type { Page } from '@playwright/test';

import { becomeAdministrator } from './box';
import type { Phone } from './phone';

/** A screen that `healing.walk.ts` holds to the rule: a failure says so, and heals. */
export interface ScreenRow {
  name: string;
  /** Who signs in; Claire unless it says so. */
  who?: string;
  /** What the screen needs besides the sign-in. */
  prepare?: (page: Page, phone: Phone) => Promise<void>;
  /** Opens the screen. Without one, it is the home. */
  link?: string;
  /** What is pressed after the link, for a screen that no link reaches. It must work while requests fail. */
  press?: (page: Page) => Promise<unknown>;
  /** A text that stands on the screen once its data is there. */
  shows: string | RegExp;
  /**
   * The operations that opening the screen sends are learnt from the journal. These fail in turn too: those of the
   * start whose data it shows, or a back end as a switch names it.
   */
  also?: string[];
  /** Operations of which this screen shows nothing, so that it owes no notice. */
  quiet?: string[];
  /** Operations without which the press leads nowhere. Another row fails them. */
  needs?: string[];
}

/** The home also takes every operation of the start that no row names: these must leave no placeholder, and heal. */
export const home: ScreenRow = {
  name: 'The home',
  shows: /Dernière facture\s:/,
  also: ['Global', 'Notifications', 'SimulateImpactsPU'],
};

/** A screen of the box's administrator, with the paths that it reads from the box. */
const ofTheBox = (paths: string[], row: ScreenRow): ScreenRow => ({
  prepare: becomeAdministrator,
  also: paths.map((path) => `mabox.kubo.example/api/${path}`),
  ...row,
});

/** A screen behind one of the person's orders. */
const ofAnOrder = (order: RegExp, { press, needs = [], ...row }: ScreenRow): ScreenRow => ({
  link: 'zuvep://mes-commandes',
  press: async (page) => {
    await page.getByRole('link', { name: order }).click();
    await press?.(page);
  },
  needs: ['GetOrders', ...needs],
  ...row,
});

export const screens: ScreenRow[] = [
  { name: 'The home’s invoices', shows: /Dernière facture\s:/, also: ['GetInvoices'] },
  { name: 'The data gift', who: 'malik', link: 'zuvep://don-giga', shows: 'Vous pouvez faire un don' },
  {
    name: 'A line’s consumption',
    link: 'zuvep://ma-conso/81001001',
    shows: 'Gérer mon Internet',
    also: ['ConsumptionEligibiliteDeblocage', 'ConsulterEligibiliteMaintenanceOffres'],
    // The phone knows from the last run who may give, and the counter has a name of its own.
    quiet: ['ConsulterEligibiliteDonGiga', 'CalculerDonneesReconstituees'],
  },
  {
    name: 'The boost',
    link: 'zuvep://boost-data',
    shows: /Comment ça marche/,
    also: ['ConsulterRechargesDataAchetables'],
  },
  {
    name: 'The invoices',
    who: 'hugo',
    link: 'zuvep://mes-factures',
    shows: 'Consulter le détail',
    also: ['GetInvoices', 'Global'],
    quiet: ['Global'],
  },
  {
    name: 'An invoice',
    link: 'zuvep://mes-factures',
    press: (page) => page.getByRole('link', { name: 'Consulter le détail' }).first().click(),
    shows: 'Montant de la facture',
    needs: ['GetInvoices'],
  },
  { name: 'The notices', link: 'zuvep://journal-activite', shows: 'Tout afficher', also: ['Notifications'] },
  {
    name: 'The cockpit',
    link: 'zuvep://mes-lignes/81001001',
    shows: 'Ajouter une option',
    also: [
      'CalculerDonneesReconstituees',
      'GetInvoices',
      'OffresAdditionnelles',
      'PartenairePaiementFacturesOperateur',
    ],
  },
  {
    name: 'A box’s cockpit',
    link: 'zuvep://mes-lignes/81001004',
    shows: 'Ajouter une option',
    also: ['ConsulterOptionsFixes'],
    // A symbol stands for the box's picture.
    quiet: ['ConsulterProduit'],
  },
  ofTheBox(['hosts', 'wireless', 'wireless_wifi_guest_status'], {
    name: 'The box’s home',
    link: 'zuvep://gestion-kubo',
    shows: 'Activer le Wi-Fi invité',
  }),
  {
    name: 'The advice on a child’s line',
    link: 'zuvep://mes-lignes/81001003',
    shows: /^Premier mobile/,
    also: ['content.valmorin.example/articles'],
    // The price of this plan is known without it.
    quiet: ['CalculerDonneesReconstituees'],
  },
  {
    name: 'The options for a child’s line',
    link: 'zuvep://mes-lignes/81001003',
    press: async (page) => {
      await page.getByRole('button', { name: 'Plus tard' }).click();
      await page.getByRole('button', { name: 'Voir le détail des options' }).click();
    },
    shows: /^Filtre les sites/,
    also: ['ConsulterOption', 'OffresAdditionnelles'],
    // They belong to the cockpit, below.
    quiet: ['CalculerDonneesReconstituees', 'PartenairePaiementFacturesOperateur'],
  },
  {
    name: 'The management of a line',
    link: 'zuvep://gerer-ma-ligne/81001001',
    shows: "Changer d'utilisateur",
    also: ['ConsulterEligibiliteChangementUtilisateur'],
  },
  {
    name: 'What a plan includes',
    link: 'zuvep://offres/81001001',
    press: (page) => page.getByRole('button', { name: 'Voir le détail de mon forfait' }).click(),
    shows: /^Appels illimités/,
    also: ['ConsulterOffre'],
    // The offer below it shows the price, and whether the plan can be changed.
    quiet: ['CalculerDonneesReconstituees', 'ConsulterEligibiliteMaintenanceOffres'],
  },
  ofTheBox(['wireless'], {
    name: 'The box’s Wi-Fi form',
    link: 'zuvep://modifier-mdp-wifi',
    shows: '1 majuscule',
  }),
  ofTheBox(['hosts', 'repeater'], {
    name: 'The box’s devices',
    link: 'zuvep://voir-mes-equipements',
    shows: 'Tablette de Léo',
  }),
  ofTheBox(['ip', 'wireless'], {
    name: 'The box’s sheet',
    link: 'zuvep://voir-mes-equipements',
    press: async (page) => {
      await page.getByRole('tab', { name: 'Wi-Fi' }).click();
      await page.getByTestId('wifiViewFooter').click();
    },
    shows: '02:4B:55:42:4F:F0',
  }),
  ofTheBox(['parent_control', 'parent_control/scheduler', 'hosts'], {
    name: 'The box’s pauses',
    link: 'zuvep://gerer-les-pauses',
    shows: 'Lundi, mardi, jeudi',
  }),
  ofTheBox(['wireless/scheduler'], {
    name: 'The box’s Wi-Fi pauses',
    link: 'zuvep://gerer-les-pauses',
    press: (page) => page.getByRole('tab', { name: 'Wi-Fi' }).click(),
    shows: 'Mes pauses du Wi-Fi',
  }),
  ofTheBox(['hosts'], {
    name: 'The box’s restricted devices',
    link: 'zuvep://gerer-les-pauses',
    press: (page) => page.getByRole('button', { name: 'Choisir les appareils' }).click(),
    shows: 'Tablette de Léo',
  }),
  {
    name: 'The offer',
    link: 'zuvep://offres/81001001',
    shows: 'Changer de forfait',
    also: ['ConsulterEligibiliteMaintenanceOffres', 'CalculerDonneesReconstituees'],
  },
  {
    name: 'The change of plan',
    link: 'zuvep://changement-forfaits/81001001',
    shows: 'RECOMMANDÉ POUR VOUS',
    quiet: ['ConsultListOffers', 'ConsultOperatorContext', 'SimulateOfferImpactsPU'],
  },
  {
    name: 'The order of a new plan',
    link: 'zuvep://changement-forfaits/81001002/OrderDetailsScreen',
    shows: 'Autre document',
  },
  {
    name: 'The options',
    link: 'zuvep://options/81001001',
    shows: 'Souscription en cours',
    also: ['ConsulterOptions', 'CatalogueConsulterProduit'],
  },
  {
    name: 'The orders',
    link: 'zuvep://mes-commandes',
    shows: 'Anciennes commandes',
    quiet: ['GetCommercialOrder'],
  },
  ofAnOrder(/58100101/, { name: 'An order', shows: 'Suivre ma commande', also: ['GetCommercialOrder'] }),
  ofAnOrder(/58100102/, {
    name: 'The payment of an order',
    press: (page) => page.getByRole('button', { name: 'Payer ma commande' }).click(),
    shows: 'Carte bancaire',
    needs: ['GetCommercialOrder'],
    // The provider knows the amount too.
    quiet: ['getInitialPayment'],
  }),
  ofAnOrder(/58101201/, {
    name: 'An ordered eSIM',
    who: 'yanis',
    press: (page) => page.getByRole('link', { name: /Forfait N&VOX/ }).click(),
    shows: 'Installer mon eSIM',
    needs: ['GetCommercialOrder'],
  }),
  {
    name: 'A return of equipment',
    link: 'zuvep://restitution-equipement/81001004',
    shows: 'Kubo Oxmira',
    quiet: ['getClientInfos', 'GetDateEmportPossible'],
  },
  {
    name: 'A phone’s equipment',
    link: 'zuvep://mes-equipements/81001001',
    shows: 'Sélectionnés pour vous',
    also: ['RecommanderTerminaux', 'ConsulterCatalogueContextualise'],
  },
  {
    name: 'A box’s equipment',
    link: 'zuvep://mes-equipements/81001004',
    shows: 'Modèle',
    also: ['ConsulterProduit'],
  },
  { name: 'A former customer’s home', who: 'georges', shows: 'Mes lignes résiliées', also: ['Global'] },
  {
    name: 'A former customer’s line',
    who: 'georges',
    link: 'zuvep://mes-lignes/81006001',
    shows: /^Ma dernière facture$/,
    also: ['GetInvoices'],
  },
  {
    name: 'The charges outside the plan',
    link: 'zuvep://depassement-forfait/81001001',
    shows: 'ACHATS SUR FACTURE',
  },
  {
    name: 'The help’s search',
    link: 'zuvep://assistance',
    press: (page) => page.getByRole('button', { name: "Chercher de l'aide" }).click(),
    shows: 'Recherches fréquentes',
    also: ['api.valmorin.example/search'],
  },
  {
    name: 'A box’s videos',
    link: 'zuvep://ma-conso/81001004',
    press: (page) => page.getByRole('tab', { name: 'Vidéo' }).click(),
    shows: 'Locations',
    quiet: ['ConsulterEligibiliteDonGiga', 'RechercherDonsDeGiga'],
  },
  {
    name: 'A login of one’s own',
    who: 'thomas',
    // The form opens by itself, and the link waits behind it.
    link: 'zuvep://id-unique',
    shows: 't.renard@mail.example',
    also: ['LoginsPossibles'],
  },
  {
    name: 'The chat',
    link: 'zuvep://chat',
    shows: 'Bonjour, je suis Tevrin',
    also: ['preferences', 'conversationsv2', 'messages/'].map(
      (path) => `chat.valmorin.example/botconnector/${path}`,
    ),
  },
  {
    name: 'The shop',
    link: 'zuvep://shopping-tab',
    shows: 'Solvel Casque Onde',
    also: [
      'Global',
      'content.valmorin.example/bannieres/boutique-1',
      'content.valmorin.example/v1/datamarts',
    ],
    quiet: ['content.valmorin.example/v1/datamarts'],
  },
  {
    name: 'The blocked calls',
    link: 'zuvep://gerer-ma-ligne/81001001',
    press: (page) => page.getByRole('button', { name: 'Voir les appels bloqués' }).click(),
    shows: /^08 99/,
    quiet: ['ConsulterEligibiliteChangementUtilisateur'],
  },
  {
    name: 'The choice of a line for another plan',
    link: 'zuvep://selecteur-ligne-migration-mobile',
    shows: 'Lignes non éligibles',
    also: ['ConsulterEligibiliteMaintenanceOffres'],
  },
];
