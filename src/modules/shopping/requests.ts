/*
 * Makes the shop's calls beyond the account: options and accessories through the GraphQL gateway,
 * audience segments and banner feeds over HTTP. Each function reduces its response to a plain
 * list. The HTTP ones throw on a response of the wrong shape, so that a failure isn't mistaken for
 * an empty result.
 */
import { hmac } from '@noble/hashes/hmac.js';
import { sha256 } from '@noble/hashes/sha2.js';
import { utf8ToBytes } from '@noble/hashes/utils.js';

import { getConfigParameter } from '@/core/config/appConfig';
import { buildSettings } from '@/core/config/buildSettings';
import type { UriKey } from '@/core/config/tables/uri';
import { getUrl } from '@/core/config/urls';
import { ask } from '@/core/gateway/ask';
import type { GraphClient } from '@/core/gateway/GraphClient';
import type { HttpClient } from '@/core/http/httpClient';
import { isRecord } from '@/core/persistence/readRecord';
import type { AnsweredList, Maybe } from '@/core/types/Answered';
import type { Contract } from '@/core/types/contract';
import { base64 } from '@/core/utils/base64';
import { getAdditionnalOffersByContract } from '@/modules/myLines';

import { readBanner } from './banners/ShopBannerRecord';
import type { ShopBannerRecord } from './banners/ShopBannerRecord';
import { CATALOGUE_CONSULT_OPTIONS, CONSULT_CATALOGUE_CONTEXTUALISE_AVEC_PRODUIT } from './documents';
import type { Segment } from './types';

const shownOptions = 2;

/**
 * Joins the codes in the order of the contracts. Contracts without an offer list are skipped; an
 * empty list adds nothing at the start but leaves a gap later on. Thus no codes, then
 * "12803,12804", none, and "12801" give "12803,12804,,12801".
 */
export const offerCodesOf = (contracts: Maybe<AnsweredList<Contract>>): string =>
  (contracts?.items ?? [])
    .filter((contract) => contract.offresAdditionnellesSouscriptibles?.offresAdditionnelles)
    .map((contract) => getAdditionnalOffersByContract(contract).join(','))
    .reduce((codes, next) => (codes ? `${codes},${next}` : next), '');

/**
 * Sends the codes of all contracts in one request and keeps the first two products, however many
 * come back.
 */
export const askOptions = (client: GraphClient, contracts: Maybe<AnsweredList<Contract>>) =>
  ask(
    client,
    { query: CATALOGUE_CONSULT_OPTIONS, variables: { listGencod: offerCodesOf(contracts) } },
    (data) => data.catalogue_consulterProduit?.produits?.slice(0, shownOptions) ?? [],
  );

/**
 * Nothing is cut here, since the document itself sets the limit.
 */
export const askAccessories = (client: GraphClient) =>
  ask(
    client,
    { query: CONSULT_CATALOGUE_CONTEXTUALISE_AVEC_PRODUIT },
    (data) => data.CATALOGUE_consulterCatalogueContextualiseAvecPanier?.produits ?? [],
  );

const keyId = () => getConfigParameter('mediarithmics_key_id') ?? '';

/** The signature that the audience platform expects with a request for segments. */
export function signMessage(
  datamartId: string,
  compartmentId: string,
  userAccountId: string,
  secretKey: string,
  timestamp: string,
): string {
  const userPoint = `compartment_id=${compartmentId},user_account_id=${userAccountId}`;
  const path = `/v1/datamarts/${datamartId}/user_points/${userPoint}/user_segments`;
  // The signed text is three lines in a fixed order: path, key id, timestamp. Another order or
  // separator gives another signature.
  return base64(hmac(sha256, utf8ToBytes(secretKey), utf8ToBytes([path, keyId(), timestamp].join('\n'))));
}

export async function askSegments(httpClient: HttpClient, userAccountId: string): Promise<Segment[]> {
  const datamartId = getConfigParameter('mediarithmics_datamart_id') ?? '';
  const compartmentId = getConfigParameter('mediarithmics_compartment_id') ?? '';
  // Read once, because the timestamp in the header must be the one that was signed.
  const timestamp = String(Date.now());
  const secretKey = buildSettings.MEDIARITHMICS_SECRET_KEY;
  const { url } = getUrl({
    key: 'mediarithmicsSegments',
    data: { compartmentId, datamartId, userAccountId },
  });
  const { data } = await httpClient.get<Maybe<{ data?: Maybe<Segment>[] }>>(url, {
    headers: {
      'X-Mics-Key-Id': keyId(),
      'X-Mics-Mac': signMessage(datamartId, compartmentId, userAccountId, secretKey, timestamp),
      'X-Mics-Ts': timestamp,
    },
  });
  if (!Array.isArray(data?.data)) throw new Error('Invalid data to fetch mediarithmics segments');
  // Null entries are dropped, so callers can read each segment directly.
  return data.data.filter((segment) => !!segment);
}

export async function askFeed(httpClient: HttpClient, key: UriKey): Promise<ShopBannerRecord[]> {
  const { data } = await httpClient.get(getUrl({ key }).url);
  if (!isRecord(data)) throw new Error('The response is no feed');
  // Without a list, the editor has no banner for the place.
  const items: unknown = isRecord(data.banners) && data.banners.items;
  // Entries that aren't records are left out before readBanner sees them.
  return Array.isArray(items) ? items.filter(isRecord).map(readBanner) : [];
}
