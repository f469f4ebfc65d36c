/*
 * Draws a title on 3G and an icon otherwise: the Wi-Fi sign on Wi-Fi, else the 4G/5G one, which
 * also stands in while the state is undefined.
 */
import { Icon, IconName, Title } from '@/design/app';

import { useNetworkState } from '../useNetworkState';
import { t } from '../wording.fr';

/** The kind of network that the phone is on. */
export function NetworkIcon() {
  const { type, cellularGeneration } = useNetworkState() ?? {};
  if (cellularGeneration === '3g') {
    return (
      <Title level="ONE" typo="has-text-centered">
        {t('modules.mobileNetwork.3G')}
      </Title>
    );
  }
  return (
    <Icon name={type === 'wifi' ? IconName.WIFI : IconName.UI_4G_5G} size="huge" align="ALIGNED_CENTER" />
  );
}
