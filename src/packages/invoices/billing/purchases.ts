import type { Maybe } from '@/core/types/Answered';

import { ProductName, ProductType, PurchaseList, PurchaseType } from '../enums';
import type { Order, PurchaseDocument } from '../types';

const purchaseTypes: Record<string, PurchaseType> = {
  [PurchaseList.INVOICE]: PurchaseType.INVOICE,
  [PurchaseList.INVOICE_BAIL]: PurchaseType.INVOICE_BAIL,
  [PurchaseList.CREDIT]: PurchaseType.CREDIT,
  [PurchaseList.CREDIT_BAIL]: PurchaseType.CREDIT_BAIL,
  [PurchaseList.COMISSIONING_INVOICE]: PurchaseType.COMISSIONING_INVOICE,
};

export const getPurchaseType = (typeDocument: Maybe<string>): PurchaseType =>
  purchaseTypes[typeDocument ?? ''] ?? PurchaseType.NONE;

export const getPurchaseDownloadLink = ({ downloadLink }: PurchaseDocument): Maybe<string> =>
  downloadLink?.[0]?.href;

type Offer = NonNullable<Order['offresAchetees']>[number];

/** A product that was bought for itself names the purchase; otherwise the last one that came with a plan does. */
function nameOf({ elementsCommandes }: Offer): Maybe<string> {
  const terminals = (elementsCommandes ?? []).filter(
    ({ typeProduit }) => typeProduit === ProductName.TERMINAL,
  );
  const product = terminals.find(({ type }) => type === ProductType.PRODUCT_OFFER);
  return (product ?? terminals.findLast(({ type }) => type === ProductType.PRINCIPAL_OFFER))
    ?.libelleCommercial;
}

/** What was bought with an order; empty when it is not known. */
export function getProductName(orderId: Maybe<string>, orders: Order[]): string {
  const names = orders
    .filter(({ id }) => !!orderId && id === orderId)
    .flatMap(({ offresAchetees }) => offresAchetees ?? [])
    .map(nameOf);
  return names.find(Boolean) ?? '';
}
