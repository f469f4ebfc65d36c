import { note, play } from '../standIn/outsideWorld';
import { showSystemDialog } from '../standIn/systemDialog';
import type { Settings } from './types';

const allow = 'Autoriser';

export const settings: Settings = {
  openApplicationPage: async () => note('settings', 'openApplicationPage'),
  openNetworkPage: async () => note('settings', 'openNetworkPage'),
  openWifiPage: async () => note('settings', 'openWifiPage'),
  async openNoticePage() {
    note('settings', 'openNoticePage');
    play('toBackground');
    const answer = await showSystemDialog({ title: "Notifications d'Ardex", buttons: ['Bloquer', allow] });
    if (answer) play('permit', 'notifications', answer === allow ? 'granted' : 'blocked');
    play('toForeground');
  },
};
