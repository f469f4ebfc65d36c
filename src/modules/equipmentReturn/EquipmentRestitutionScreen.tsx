import { observer } from 'mobx-react-lite';
import { useMemo } from 'react';

import { geocode } from '@/core/services/geocode';
import { useStores } from '@/core/stores';
import type { RootStore } from '@/core/stores';
import { usePackageHost } from '@/modules/packageHost';
import { useRouteParams } from '@/navigation/useRouteParams';
import { App, fallbackPosition } from '@/packages/equipmentRestitution';
import type { Position } from '@/packages/equipmentRestitution';
import type { Tag } from '@/packages/kit';
import { files } from '@/platform/files';

const fileName = 'ZadodevuZuvorar_Restitution_equipement_fixe.pdf';

async function locate({ httpClient, kaleon }: RootStore, address: string): Promise<Position> {
  try {
    const { lat, lng } = (await geocode(httpClient, address))[0]?.position ?? {};
    return { lat: lat || fallbackPosition.lat, lng: lng || fallbackPosition.lng, isFallback: !lat && !lng };
  } catch (error) {
    kaleon.traceError(error, 'geocode');
    return fallbackPosition;
  }
}

async function download({ signOuts }: RootStore, url: string): Promise<void> {
  const isLasting = signOuts.watch();
  const file = await files.download(url, 'documents', fileName);
  if (isLasting()) await files.openPdf(file);
}

const withVariantAsJson = ({ pageVariante, ...tag }: Tag): Tag =>
  pageVariante ? { ...tag, pageVariante: JSON.stringify(pageVariante) } : tag;

export const EquipmentRestitutionScreen = observer(function EquipmentRestitutionScreen() {
  const stores = useStores();
  const host = usePackageHost();
  const { contractId, brId } = useRouteParams<'EquipmentRestitutionScreen'>() ?? {};
  const platformHandler = useMemo(
    () => ({
      geocode: (address: string) => locate(stores, address),
      uri: { ...host.platformHandler.uri, downloadFromUrl: (url: string) => download(stores, url) },
    }),
    [stores, host.platformHandler],
  );
  return (
    // A link to another return, while this one is open, starts the package again.
    <App
      key={`${contractId}:${brId}`}
      {...host}
      contractId={contractId}
      brId={brId}
      platformHandler={platformHandler}
      sendTags={(tag) => host.sendTags(withVariantAsJson(tag))}
    />
  );
});
