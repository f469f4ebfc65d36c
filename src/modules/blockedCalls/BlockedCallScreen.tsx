/*
 * Hosts the blocked calls package: it takes the shared package host, adds the current contract and
 * passes on just two fields of the sign-in's payload.
 */
import { observer } from 'mobx-react-lite';

import { useStores } from '@/core/stores';
import { usePackageHost } from '@/modules/packageHost';
import { navigate } from '@/navigation/navigate';
import { App } from '@/packages/blockedCalls';

const returnToLine = () => navigate('ManageLineScreen');

/** Mounts the package for the current line. */
export const BlockedCallScreen = observer(function BlockedCallScreen() {
  const host = usePackageHost();
  const { id, phoneNumber, isMobile } = useStores().myLinesStore.currentContract;
  const { id_personne, login } = host.oauthClient.payload;
  // Only a default, as it is spread before the tag: a tag that brings its own univers keeps it.
  const univers = isMobile ? 'Mon_mobile_et_mon_forfait' : 'Ma_kubo_et_ma_ligne_fixe';
  return (
    <App
      {...host}
      contractId={id ?? ''}
      number={phoneNumber}
      oauthClient={{ payload: { id_personne, login } }}
      sendTags={(tag) => host.sendTags({ univers, ...tag })}
      onComplete={returnToLine}
    />
  );
});
