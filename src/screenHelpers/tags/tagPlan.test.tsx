import { act } from '@testing-library/react-native';
import { useState } from 'react';

import { DeepLinkStore } from '@/core/deepLinks/DeepLinkStore';
import type { KaleonHandler } from '@/core/logger/KaleonHandler';
import { TagCoStore } from '@/core/tags/TagCoStore';
import { tagManager } from '@/platform/tagManager';
import { showScreen } from '@/testing/showScreen';

import * as tagPlan from './tagPlan';

jest.useFakeTimers();
const send = jest.spyOn(tagManager, 'send');

/** The pages that were counted since the last call, with what sets them apart. */
const counted = () => {
  const pages = send.mock.calls.map(([{ page, pageVariante, variablesSpecifiques }]) =>
    [page, pageVariante, variablesSpecifiques].filter(Boolean).join(' '),
  );
  send.mockClear();
  return pages;
};

/** Shows a screen that calls `useTracking` with a value that the test changes. */
function show<Value, Result>(useTracking: (value: Value) => Result, start: Value) {
  let setValue: (value: Value) => void = () => {};
  const results: Result[] = [];
  const screen = showScreen(
    () => {
      const [value, set] = useState(start);
      setValue = set;
      results.push(useTracking(value));
      return null;
    },
    {
      authStore: {},
      lineSelectoreStore: {},
      deepLinkStore: new DeepLinkStore(),
      tagCoStore: new TagCoStore({} as KaleonHandler),
    },
  );
  return { ...screen, change: (value: Value) => act(() => setValue(value)), latest: () => results.at(-1)! };
}

beforeEach(() => send.mockClear());

const box = 'Gestion_kubo';
const notices = 'Activation_notifications';
const equipment = 'Gestion_kubo_gerer_mes_equipements';
const names = 'Personnalisation_ligne';

/** The tag plan: what statistics know each page by, and what sets its visits apart. */
test.each<[hook: keyof typeof tagPlan, given: unknown[], page: string, journey: string, more?: string]>([
  ['useTracking12', ['Kubo'], 'Kubo_accueil', 'Gestion_kubo_controle_acces'],
  ['useTracking13and14', [true], 'Wifi_formulaire_complet', 'Gestion_kubo_ajout_pause', 'Formulaire'],
  ['useTracking13and14', [false], 'Kubo_formulaire_complet', 'Gestion_kubo_ajout_pause', 'Formulaire'],
  ['useTracking196', [], 'Kubo_liste_appareils', 'Gestion_kubo_ajout_pause_gestion_appareils'],
  ['useTracking197', [true], 'Wifi_partage_qr_code', 'Gestion_kubo_partage_wifi'],
  [
    'useTracking468',
    [true],
    'Information_redirection_vers_parametres_telephone',
    notices,
    'Compte_info_perso',
  ],
  ['useTracking610', [true], 'Avantages_pour_suivi_conso', notices],
  ['useTracking611', [true], 'Avantages_pour_tchatbot', notices],
  ['useTracking1497', ['[a=b]', 'c=d'], 'Home_gestion_kubo', box, '[a=b] c=d'],
  ['useTracking1498', [true], 'Modale_explication_frequence_wifi', box],
  ['useTracking1499', [true], 'Personnaliser_mon_wifi', box, 'gestionKuboStatutWifi=Unifie'],
  ['useTracking1499', [false], 'Personnaliser_mon_wifi', box, 'gestionKuboStatutWifi=Desunifie'],
  ['useTracking1501', [true], 'Personnaliser_mon_wifi_confirmation', box, 'gestionKuboStatutWifi=Desunifie'],
  ['useTracking1502', ['A'], 'Se_connecter_espace_admin_kubo', box, 'gestionKuboProvenance=A'],
  ['useTracking1503', ['A'], 'Connexion_interface_administration', box, 'gestionKuboProvenance=A'],
  ['useTracking1504', ['A'], 'Choisir_nouveau_mdp', box, 'gestionKuboProvenance=A'],
  ['useTracking1505', [true], 'Confirmation_connexion_espace_admin', box],
  ['useTracking1506', ['A'], 'Connexion_espace_admin_Kubo', box, 'Confirmation gestionKuboProvenance=A'],
  ['useTracking1507', ['A'], 'Connexion_telephone_a_ma_box', box, 'scanEtiquetteProvenance=A'],
  ['useTracking1508', [], 'Scan_etiquette_autorisation_acces', box],
  ['useTracking1512', ['A'], 'Echec_appairage', box, 'scanEtiquetteProvenance=A'],
  ['useTracking1539', [], 'Liste_equipements_generique', equipment],
  ['useTracking1540', [], 'Liste_equipements_wifi', equipment],
  ['useTracking1541', [], 'Liste_equipements_ethernet', equipment],
  ['useTracking1542', [], 'Fiche_kubo', equipment],
  ['useTracking1543', [true], 'Fiche_kubo', 'Demande_confirmation_redemarrage_kubo'],
  [
    'useTracking1590',
    [true, true],
    'Choix_wifi_partage',
    'Gestion_kubo_partage_wifi',
    '[wifiInviteActive=oui]',
  ],
  ['useTracking1663', [true], 'Erreur_kubo_non_reconnue', 'Gestion_kubo_connexion', 'Erreur'],
  ['useTracking1705', [], 'Confirmation_renommer_ma_ligne', names, 'no category'],
  ['useTracking1713', [], 'Formulaire_renommer_ma_ligne', names, 'no category'],
  ['useTracking1717', [], 'Liste_lignes', names, 'no category'],
])('%s given %j counts the page %s of %s', (hook, given, page, parcours, more = '') => {
  const usePage = tagPlan[hook] as (...values: unknown[]) => unknown;
  show(() => usePage(...given), undefined);
  const [[tag]] = send.mock.calls as [[Record<string, string | undefined>]];
  expect(tag).toMatchObject({ event: 'page_view', page, parcours });
  const { pageCategorie = 'no category', univers, pageVariante, variablesSpecifiques } = tag;
  const apart = [pageCategorie, univers, pageVariante, variablesSpecifiques];
  expect(apart.filter((text) => text && text !== 'Information' && text !== 'Offre').join(' ')).toBe(more);
});

test('a page counts at each return to its screen', () => {
  const { leave, comeBack, openWebPage, closeWebPage } = show(tagPlan.useTracking12, 'Wifi');
  leave();
  expect(counted()).toEqual(['Wifi_accueil']);
  comeBack();
  openWebPage();
  closeWebPage();
  expect(counted()).toEqual(['Wifi_accueil', 'Wifi_accueil']);
});

test('a window counts at each opening, but under a web page only when that closes', () => {
  const { change, openWebPage, closeWebPage } = show<boolean, void>(tagPlan.useTracking197, false);
  for (const isOpen of [true, false, true]) change(isOpen);
  expect(counted()).toHaveLength(2);
  change(false);
  openWebPage();
  change(true);
  expect(counted()).toEqual([]);
  closeWebPage();
  expect(counted()).toEqual(['Wifi_partage_qr_code']);
});

test('a window counts anew when what it is about changes', () => {
  const { change } = show(
    ([isGuest, isOpen]: [boolean, boolean]) => tagPlan.useTracking1590(isGuest, isOpen),
    [false, true],
  );
  change([true, true]);
  change([false, false]);
  expect(counted()).toEqual([
    'Choix_wifi_partage [wifiInviteActive=non]',
    'Choix_wifi_partage [wifiInviteActive=oui]',
  ]);
});

test('some windows count whatever has the focus', () => {
  const { change, leave } = show<boolean, void>(tagPlan.useTracking1498, false);
  leave();
  change(true);
  expect(counted()).toEqual(['Modale_explication_frequence_wifi']);
});

test('some pages count once, and some when the screen says so', () => {
  const { leave, comeBack, latest } = show((origin: string) => {
    tagPlan.useTracking1502(origin);
    return { handleTags: tagPlan.useTracking1511(origin), sendVariant: tagPlan.useTracking1500() };
  }, 'Accueil');
  leave();
  comeBack();
  expect(counted()).toEqual(['Se_connecter_espace_admin_kubo gestionKuboProvenance=Accueil']);
  latest().handleTags();
  latest().sendVariant('gestionKuboStatutWifi=Unifie');
  expect(counted()).toEqual([
    'Confirmation_connexion_kubo scanEtiquetteProvenance=Accueil',
    'Personnaliser_mon_wifi_validation gestionKuboStatutWifi=Unifie',
  ]);
});
