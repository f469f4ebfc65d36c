import type { UriKey } from './uri';
import type { AssistanceItem, FeatureSections } from '../featureSections';

const item = (description: string, link: UriKey): AssistanceItem => ({ description, link });

const outages = item('outages', 'panneReseau');

/** The help pages of each kind of line. Texts are the ends of keys under "modules.assistance.<kind>". */
export const assistance: FeatureSections['assistance'] = {
  Kubo: [
    { data: [item('repair', 'kuboAssistance'), outages] },
    { title: 'guides', data: [item('install', 'depanningInstallation'), item('wifi', 'optimizeWifi')] },
  ],
  Mobile: [
    { data: [item('repair', 'emergencyAndAssistance'), outages] },
    { title: 'guides', data: [item('settings', 'phoneSettings'), item('manuals', 'notice')] },
  ],
  Kubo4G: [{ data: [item('contact', 'contact4gBox'), outages] }],
  Cle4G: [{ data: [item('manuals', 'notice'), outages] }],
};
