import { readAnswer } from '@/core/gateway/ask';
import { Fetched } from '@/core/gateway/Fetched';
import type { StoreStatus } from '@/core/StoreStatus';
import { tracerOf } from '@/packages/kit';
import type { LoggerHandler, Tag } from '@/packages/kit';

import { hasRel, isAt } from '../documents/gateway';
import { consultCatalogueProduct, getPayedOrderInfos } from '../documents/payment';
import { ActeurCreateur, OfferType, OrderActions } from '../enums';
import { isHybridSale } from '../rules/order';
import type { OrderElement, OrderRecord, Received } from '../types';

type Description = Received<Record<'gencode' | 'sku' | 'type_id', string>>;
type DescribedElement = OrderElement & Description;

const typeOf = ({ type, typeProduit }: OrderElement) => type || typeProduit;

export const getPrice = (product: OrderElement): number =>
  ((product.typeProduit || product.type) === 'ETALEMENT_PAIEMENT'
    ? product.montantTotalEDP
    : product.tarifsCommerciaux?.[0]?.montantTTC) ?? 0;

const tagOfProduct = (product: DescribedElement) => ({
  name: product.libelleCommercial ?? '',
  id: product.id ?? '',
  gencode: product.gencode ?? '',
  sku: product.sku ?? '',
  price: getPrice(product),
  type_id: product.type_id ?? '',
  technology: product.caracteristiquesLigne?.techno ?? '',
});

/** These serve the statistics alone: the customer misses nothing without them. */
const onlyTagged = ['acteurCreateur', 'idPanier', 'offresAchetees'];

/** The order that has just been paid, for its confirmation. */
export class PayedOrderStore {
  private readonly reading: Fetched<OrderRecord>;
  private readonly descriptions: Fetched<Description[]>;

  constructor({ logger }: { logger?: LoggerHandler }) {
    this.reading = new Fetched(tracerOf(logger), 'getPayedOrderInfos');
    this.descriptions = new Fetched(tracerOf(logger), 'consultCatalogueProduct');
  }

  get storeStatus(): StoreStatus {
    return this.reading.status;
  }

  get payedOrder(): OrderRecord {
    return this.reading.value ?? {};
  }

  get id(): string {
    return this.payedOrder.id ?? '';
  }

  get email(): string {
    return this.payedOrder.email ?? '';
  }

  get isHybrid(): boolean {
    return isHybridSale(this.payedOrder);
  }

  get hasPaymentAction(): boolean {
    return hasRel(this.payedOrder.paiementInitial?._actionsList, OrderActions.PAY_ORDER);
  }

  /** The ordered elements, each with what the catalogue says of it. */
  get products(): DescribedElement[] {
    return (this.payedOrder.offresAchetees ?? [])
      .flatMap(({ elementsCommandes }) => elementsCommandes ?? [])
      .map((element) => ({
        ...element,
        ...this.descriptions.value?.find(
          ({ gencode }) => gencode && [element.gencode, element.noOffre].includes(gencode),
        ),
      }));
  }

  get hasInsurance(): boolean {
    return this.products.some((product) => typeOf(product) === OfferType.INSURANCE);
  }

  get deliveryModes(): string[] {
    return this.products
      .filter((product) => typeOf(product) === OfferType.DELIVERY)
      .flatMap(({ modeLivraison }) => modeLivraison?.type || []);
  }

  get saleChannelTag(): string {
    return this.payedOrder.acteurCreateur?.type === ActeurCreateur.PERSONNE ? 'WEB' : 'TLV';
  }

  /** In the web customer area, the shop's own journey may also end on the confirmation. */
  tagInfos(isFromShop: boolean): Tag {
    const { idPanier, offresAchetees, paiementInitial } = this.payedOrder;
    const isMixed = (offresAchetees?.length ?? 0) >= 2;
    const page = this.isHybrid ? 'Paiement_hybride_confirmation' : 'Paiement_commande_classique_confirmation';
    return {
      ...(isFromShop
        ? { site: 'Boutique', univers: 'Boutique_mixte', parcours: 'Acquisition', page: 'Merci' }
        : { site: 'Espace_Client', univers: 'Mes_commandes', parcours: 'Paiement', page }),
      pageCategorie: 'Confirmation',
      etapeEcommerce: 'Confirmation_commande',
      pageVariante: { template: 'UKTO', commandeHybride: isMixed },
      ligneMarche: isMixed ? 'Mixte' : 'Fai',
      activiteB2BouB2C: 'B2C',
      variablesSpecifiques: {},
      panier: {
        idPanier: idPanier || this.id,
        idCommande: this.id,
        total: { base: paiementInitial?.montant ?? 0, recurring: '' },
        type: isMixed ? 'mixte' : 'fai',
        canalVente: this.saleChannelTag,
        assurance: this.hasInsurance,
        modeLivaison: this.deliveryModes.join(','),
        modePaiement: paiementInitial?.modePaiementSelectionne ?? '',
        produits: this.products.map(tagOfProduct),
      },
    };
  }

  /** Never rejects. Another order than the last one starts from nothing. */
  fetchPayedOrder = ({ orderId }: { orderId: string }): Promise<boolean> => {
    if (orderId !== this.id) this.reading.reset();
    return this.reading.reload(async () => {
      const answer = await getPayedOrderInfos({ orderId });
      const errors = answer.errors?.filter((error) => !isAt(error, onlyTagged)) ?? [];
      return readAnswer({ ...answer, errors }, (data) => data.consulterCommandeCommerciale);
    });
  };

  /** Never rejects: without the catalogue, the elements stand as they are. */
  getProductsWithDescriptions = (): Promise<boolean> => {
    this.descriptions.reset();
    const listGencode = this.products.flatMap(({ gencode, noOffre }) => gencode || noOffre || []).join(',');
    return this.descriptions.reload(async () =>
      readAnswer(
        await consultCatalogueProduct({ type: '', listGencode }),
        (data) => data.catalogue_consulterProduit?.produits,
      ),
    );
  };
}
