import { useCallback } from 'react';

import { useStores } from '@/core/stores';
import type { Maybe } from '@/core/types/Answered';
import { device } from '@/platform/device';
import { share } from '@/platform/share';

import { t } from '../wording.fr';

/** What a page of the box's says when the customer wants to share its Wi-Fi. */
const shareKey = 'iad.halvane.vesk.action.sharewifi';

type ShareMessage = Maybe<{ key?: string; platform?: string; ssid?: string; password?: string }>;

/** Shares the Wi-Fi that a web page's message names, by the system's sheet. Other messages are passed over. */
export function useShareWifi() {
  const { kaleon } = useStores();

  const shareWifiFromWebview = useCallback(
    (text: string): void => {
      if (!text.includes(shareKey)) return;
      let message: ShareMessage;
      try {
        message = JSON.parse(text) as ShareMessage;
      } catch {
        // What the parser complains about holds a part of the text, and so the password.
        return kaleon.traceError({ message: 'UseShareWifi - Error parsing JSON' }, 'useShareWifi');
      }
      const { key, platform, ssid, password } = message ?? {};
      if (key !== shareKey || platform !== device.os() || !ssid || !password) return;
      const lines = [
        `${t('modules.boxHandler.wifiTitleLabel')}: ${ssid}`,
        `${t('modules.boxHandler.customizeWifiLabel')}: ${password}`,
      ];
      share.text(lines.join('\n')).catch((error: unknown) => kaleon.traceError(error, 'useShareWifi'));
    },
    [kaleon],
  );

  return { shareWifiFromWebview };
}
