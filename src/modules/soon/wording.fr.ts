import { withTexts } from '@/core/wording/t';

/** What a screen that isn't there yet will be about. */
const subjects = {
  about: 'À propos',
  account: 'Mon compte',
  assistance: 'Aide',
  attachLine: 'Rattacher une ligne',
  boostData: 'Recharge Internet',
  chat: 'Messagerie',
  consumption: 'Ma consommation',
  contact: 'Nous contacter',
  contactDetails: 'Mes coordonnées',
  contracts: 'Mes contrats',
  credentials: 'Mes identifiants',
  equipment: 'Mes équipements',
  esim: 'eSIM',
  favouriteShop: 'Ma boutique',
  gigaDon: 'Don de gigas',
  landlineHolder: 'Ligne fixe',
  line: 'Ma ligne',
  lines: 'Mes lignes',
  meansOfPayment: 'Moyens de paiement',
  mobileNetwork: 'Test du réseau',
  names: 'Noms de mes lignes',
  offer: 'Mon offre',
  options: 'Mes options',
  orders: 'Mes commandes',
  password: 'Mot de passe',
  planChange: 'Changer de forfait',
  restitution: 'Rendre un équipement',
  settings: 'Réglages',
  shop: 'Boutique',
};

export type Subject = keyof typeof subjects;

export const t = withTexts({
  soon: {
    subjects,
    title: 'Cette rubrique ouvre bientôt',
    text: "Nous y travaillons. Vous la trouverez ici dans une prochaine version de l'application.",
    home: "Revenir à l'accueil",
    accountText: 'Vos coordonnées, vos contrats et vos réglages vous attendront bientôt sur cet écran.',
    signOut: 'Me déconnecter',
  },
});
