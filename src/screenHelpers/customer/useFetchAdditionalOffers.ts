import { fetchAdditionalOffers } from '../lineSelector/fetchAdditionalOffers';
import type { FetchAdditionalOffers } from '../lineSelector/fetchAdditionalOffers';

/** What screens hand to the stores that load a contract's offers. */
export const useFetchAdditionalOffers = (): FetchAdditionalOffers => fetchAdditionalOffers;
