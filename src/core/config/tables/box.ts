/** Names of box models, by the offer family that they come with or, for boxes on the mobile network, by it. */
export const box: Record<'zolv' | 'other' | 'mobile', Record<string, string>> = {
  zolv: { '410': 'Kubo Zolv', '411': 'Kubo Zolv Fibre' },
  other: { '310': 'Kubo Corandel', '311': 'Kubo Oxmira' },
  mobile: { '4G': 'Kubo 4G', '5G': 'Kubo 5G' },
};
