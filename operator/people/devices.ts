import type { Contract } from '@/core/types/contract';

/** Where the pictures of the catalogue stand. */
export const pictureOf = (name: string): string => `https://www.valmorin.example/images/${name}.png`;

interface Phone {
  gencode: string;
  marque: string;
  libelle: string;
  picture: string;
  /** What it costs with a plan, in euros. */
  price: number;
  /** The most that partners pay for a used one, in euros. */
  resale: number[];
}

export const phones = {
  nova: {
    gencode: '3700100000011',
    marque: 'Solaro',
    libelle: 'Nova 8 128 Go',
    picture: 'phone-nova',
    price: 349,
    resale: [110, 145],
  },
  mica: {
    gencode: '3700100000028',
    marque: 'Feldspar',
    libelle: 'Mica Lite 64 Go',
    picture: 'phone-mica',
    price: 129,
    resale: [],
  },
  orbe: {
    gencode: '3700100000035',
    marque: 'Solaro',
    libelle: 'Orbe Ultra 256 Go',
    picture: 'phone-orbe',
    price: 899,
    resale: [420, 465, 390],
  },
} satisfies Record<string, Phone>;

/** What a plan without calls is used with. Nobody buys it back, nor is it sold any more. */
const dataKey = { marque: 'Solaro', libelle: 'Clé 4G Fil', picture: 'key-fil', resale: [] };

export type DeviceName = keyof typeof phones | 'dataKey';

const box = (genCode: string, modele: string) => ({
  genCode,
  idProduit: genCode,
  type: 'IADONT',
  marque: 'Valmorin',
  modele,
  libelle: `Box ${modele}`,
  photo: { href: pictureOf(`box-${genCode}`) },
});

/** The boxes that the operator hands out, by what they are connected by. */
export const boxes = {
  fibre: box('3700200000010', 'Kubo Zolv Fibre'),
  adsl: box('3700200000027', 'Kubo Corandel'),
  '4G': box('3700200000034', 'Kubo 4G'),
  '5G': box('3700200000041', 'Kubo 5G Pro'),
};

export type Network = keyof typeof boxes;

/** The phone or the key of a mobile line, with its SIM card, as the contract lists them. */
export function mobileEquipment(id: string, name: DeviceName | null): Contract['equipementsMobiles'] {
  const phone = name && { ...phones, dataKey }[name];
  return {
    cartesSim: [{ iccid: `893320${id}0` }],
    mobileUsage: phone && {
      produit: { marque: phone.marque, libelle: phone.libelle, photo: { href: pictureOf(phone.picture) } },
      produitPartenaire: { items: phone.resale.map((montantMax) => ({ montantMax })) },
    },
  };
}

export const fixedEquipment = (network: Network): Contract['equipementsFixes'] => ({
  items: [
    { type: 'DECODEUR', statut: 'EXPEDITION_CONFIRMEE', gencod: '3700200000089' },
    { type: 'IADONT', statut: 'EXPEDITION_CONFIRMEE', gencod: boxes[network].genCode },
  ],
});
