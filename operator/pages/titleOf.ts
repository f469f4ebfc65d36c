/** How words of addresses are written in French. */
const words: Record<string, string> = {
  '4g': '4G',
  '5g': '5G',
  a: 'à',
  acces: 'accès',
  ceder: 'céder',
  chaines: 'chaînes',
  cle: 'clé',
  demenagement: 'déménagement',
  depannage: 'dépannage',
  donnees: 'données',
  depot: 'dépôt',
  equipement: 'équipement',
  esim: 'eSIM',
  etranger: 'étranger',
  etre: 'être',
  facilites: 'facilités',
  identite: 'identité',
  indesirables: 'indésirables',
  infoconso: 'Infoconso',
  internet: 'Internet',
  ios: 'iOS',
  legales: 'légales',
  numero: 'numéro',
  numeriques: 'numériques',
  nvox: 'N&VOX',
  oublie: 'oublié',
  preferences: 'préférences',
  prelevement: 'prélèvement',
  rappele: 'rappelé',
  reglages: 'réglages',
  reglementation: 'réglementation',
  reparations: 'réparations',
  repondeur: 'répondeur',
  reseau: 'réseau',
  resilier: 'résilier',
  rio: 'RIO',
  securite: 'sécurité',
  sepa: 'SEPA',
  sim: 'SIM',
  telephones: 'téléphones',
  television: 'télévision',
  tv: 'TV',
  video: 'vidéo',
  wifi: 'Wi-Fi',
};

/** Names a page by the last words in its path: "/lignes/code-d-acces/12" is about the "Code d'accès". */
export function titleOf(path: string): string {
  const name = path.split('/').findLast((part) => /[a-z]/.test(part)) ?? 'accueil';
  const title = name
    .split('-')
    .map((word) => words[word] ?? word)
    .join(' ')
    .replace(/(?<=^| )([dl]) /g, "$1'");
  // Names such as "eSIM" keep their first letter.
  return title.replace(/^\p{Ll}(?!\p{Lu})/u, (letter) => letter.toUpperCase());
}
