import { getUrl } from '@/core/config/urls';
import { usePlatformContext, useResolverNavigate } from '@/packages/kit';
import type { PlatformHandler } from '@/packages/kit';

export interface Position {
  lat: number;
  lng: number;
  /** The address was not found, or the geocoder failed. */
  isFallback?: boolean;
}

/** The centre of Paris. */
export const fallbackPosition: Position = { lat: 48.866667, lng: 2.333333, isFallback: true };

/** Never rejects. */
export type Geocode = (address: string) => Promise<Position>;

export interface RestitutionPlatform extends PlatformHandler {
  geocode: Geocode;
  uri: PlatformHandler['uri'] & {
    /** Saves a document and opens it. Rejects when either fails. */
    downloadFromUrl: (url: string) => Promise<void>;
  };
}

export const usePlatform = () => usePlatformContext<RestitutionPlatform>();

export const externalUrls = {
  Dashboard: () => '/mon-compte/dashboard',
  get LAPOSTE() {
    return getUrl({ key: 'postPoints' }).url;
  },
  get RELAY() {
    return getUrl({ key: 'relayPoints' }).url;
  },
  get SHOP() {
    return getUrl({ key: 'shopLocator' }).url;
  },
  get FAQ() {
    return getUrl({ key: 'equipmentReturnHelp' }).url;
  },
};

/** Closes the package. */
export function useGoHome(): () => void {
  const navigate = useResolverNavigate();
  return () => navigate({ name: 'HomeScreen', path: externalUrls.Dashboard(), replace: true });
}
