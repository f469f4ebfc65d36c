import { getMyLinesPageParams } from '../helpers/tags';

/** The page that the cards' clicks belong to, and that is counted again when one of their web pages closes. */
export const detailPage = getMyLinesPageParams('Detail_equipement');

export const equipmentClicks = 'Mes_lignes_equipement';

/** The two arms of the test that shows, or hides, what a phone would be bought back for. */
export const resselTagList = { PRICE: 'Reprise_avec_prix', WITHOUT_PRICE: 'Reprise_sans_prix' };
